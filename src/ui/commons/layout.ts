import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');

/** The width of the window at the start of the app, as if it were held upright. It doesn't change later. */
export const DeviceInitialWidth = Math.min(width, height);
/** The height of the window at the start of the app. It doesn't change later. */
export const DeviceInitialHeight = height;

/** The height of the phone's bars: 44 and 34 on an iPhone with a notch, 0 in a browser. */
export const StatusBarHeight = initialWindowMetrics?.insets.top ?? 0;
export const bottomSpace = initialWindowMetrics?.insets.bottom ?? 0;

/** The space that a list leaves at its end for the floating basket button, so that the last row is visible. */
export const basketSpace = 124;

/** The width of the phone for which the screens are designed. */
export const STANDARD_DEVICE_WIDTH = 375;
