/** A drawing that holds pictures. A phone has them at hand. */
export { Svg as Scene } from 'react-native-svg';
