/** A drawing that contains pictures. On a phone they are part of the app. */
export { Svg as Scene } from 'react-native-svg';
