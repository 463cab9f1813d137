/** The elements of vector drawings; a browser has its own. */
export { Circle, Ellipse, G, Image, Path, Rect, Svg } from 'react-native-svg';
