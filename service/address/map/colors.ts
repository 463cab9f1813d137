/** The map's own calm shades of the app's palette. */
export const color = {
  land: '#F5F7FA',
  town: '#EBF0F5',
  lane: '#FBFDFF',
  park: '#CAF2C9',
  water: '#B4EBE9',
  waterName: '#208182',
  street: '#FFFFFF',
  streetEdge: '#D1D7E3',
  avenue: '#FFF7E1',
  avenueEdge: '#FFDD81',
  streetName: '#44505C',
  districtName: '#646D7A',
  sight: '#FF8A0C',
  sightName: '#21272F',
  rim: '#FFFFFF',
};
