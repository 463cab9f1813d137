/** One result of a place search. */
export type PlacePrediction = {
  readonly place_id: string;
  /** `main_text` is the place, `secondary_text` the rest of its address. */
  readonly structured_formatting?: { readonly main_text?: string; readonly secondary_text?: string };
  /** Metres from where the search was made. */
  readonly distance: number;
};

type Position = { readonly lat: number; readonly lng: number };

/** The places service's data about a place. */
export type Place = { readonly formatted_address?: string; readonly geometry: { readonly location: Position } };

/** A place that was chosen from the results. */
export type PlaceDetail = { readonly mainAddress: string; readonly secondaryAddress: string; readonly geometry: Place['geometry'] };

/** An address at a position; geocoders return a list of them, best first. */
export type GeocodeResult = {
  readonly position: Position;
  /** The place: a building, a house number, a street. */
  readonly feature?: string;
  readonly formattedAddress?: string;
  readonly country?: string;
  readonly locality?: string;
  readonly subLocality?: string;
  readonly subAdminArea?: string;
};
