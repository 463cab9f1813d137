import { Linking } from 'react-native';
import { isWalletAddress } from '@/platform/addresses';

const open = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

/** Opens a wallet's app; returns whether the phone has one for the link. */
export const openWalletApp = async (link: string) => isWalletAddress(link) && open(link);

/** Opens the page with which the local service imitates a wallet, in the phone's browser. */
export const showWalletPage = (url: string) => void open(url);
