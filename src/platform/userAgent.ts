import Constants from 'expo-constants';

/** How pages inside the app are asked for. */
export const getUserAgent = () => Constants.getWebViewUserAgentAsync();
