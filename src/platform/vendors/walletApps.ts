import { Linking } from 'react-native';
import { isWalletAddress } from '@/platform/addresses';

const open = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

/** Tells whether the phone has an app for the link. */
export const openWalletApp = async (link: string) => isWalletAddress(link) && open(link);

/** The page of a wallet that is played opens in the phone's browser. */
export const showWalletPage = (url: string) => void open(url);
