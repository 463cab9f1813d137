import { Platform } from 'react-native';

/** How Android draws a web view: versions up to 7.1 need the slow way. */
export const getWebViewAndroidLayerType = () => (Platform.OS === 'android' && Platform.Version <= 25 ? 'software' : 'none');
