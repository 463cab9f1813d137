import { StatusBar } from 'react-native';

/** Light texts are for screens with a dark or coloured top. */
export const setStatusBarStyle = (isLight: boolean) => StatusBar.setBarStyle(isLight ? 'light-content' : 'default', true);
