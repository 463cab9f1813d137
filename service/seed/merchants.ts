import { emoji } from '../pictures';

export const seedMerchants = () => [
  { id: 'pho-hai-ba', name: 'Phở Hai Bà', cuisine: 'Phở', imageUrl: emoji('🍜'), rating: 4.8, latitude: 10.7701, longitude: 106.7243 },
  { id: 'com-tam-co-ut', name: 'Cơm Tấm Cô Út', cuisine: 'Cơm tấm', imageUrl: emoji('🍛'), rating: 4.6, latitude: 10.7652, longitude: 106.7291 },
  { id: 'banh-mi-bay-ho', name: 'Bánh Mì Bảy Hổ', cuisine: 'Bánh mì', imageUrl: emoji('🥖'), rating: 4.7, latitude: 10.7689, longitude: 106.7268 },
  { id: 'che-moi', name: 'Chè Mợi', cuisine: 'Chè, trái cây', imageUrl: emoji('🍧'), rating: null, latitude: 10.7755, longitude: 106.7188 },
];
