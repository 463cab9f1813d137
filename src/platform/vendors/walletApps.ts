import { Linking } from 'react-native';

/** Whether wallets' apps can be opened here at all. */
export const canOpenApps = () => true;

/** Opens a wallet's app; returns whether the phone has one for the link. */
export const openWalletApp = (link: string) =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );

/** Opens the page with which the local service imitates a wallet, in the phone's browser. */
export const showWalletPage = (url: string) => void openWalletApp(url);
