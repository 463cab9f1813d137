import { StatusBar } from 'react-native';

/** Light texts are for screens with a dark or coloured top. "default" would be light on Android, where the bar lies on the white screen. */
export const setStatusBarStyle = (isLight: boolean) => StatusBar.setBarStyle(isLight ? 'light-content' : 'dark-content', true);
