import Constants from 'expo-constants';

/** The user agent with which web views request pages. */
export const getUserAgent = () => Constants.getWebViewUserAgentAsync();
