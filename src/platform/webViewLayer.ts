import { Platform } from 'react-native';

/** How Android draws a web page inside the app: up to version 7.1 it needs the slow way. */
export const getWebViewAndroidLayerType = () => (Platform.OS === 'android' && Platform.Version <= 25 ? 'software' : 'none');
