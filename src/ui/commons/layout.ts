import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; nothing here changes later. */
export const DeviceInitialWidth = width;
export const DeviceInitialHeight = height;

/** What the phone's own bars cover of the window: 44 and 34 on an iPhone with a notch, nothing in a browser. */
export const StatusBarHeight = initialWindowMetrics?.insets.top ?? 0;
export const bottomSpace = initialWindowMetrics?.insets.bottom ?? 0;

/** What a list leaves free at its end where baskets float over it, so that its last row can be seen whole. */
export const basketSpace = 124;

/** The phone that the screens are drawn for. */
export const STANDARD_DEVICE_WIDTH = 375;
