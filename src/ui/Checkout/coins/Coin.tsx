import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';

/** The picture of a coin: the one of the customer's tier, or the general one. */
export const Coin = ({ uri, size }: { readonly uri?: string; readonly size: number }) =>
  uri ? (
    <NetworkImage uri={uri} resizeMode="contain" default={{ image: 'gifthub_point_icon' }} style={{ width: size, height: size }} />
  ) : (
    <Picture name="gifthub_point_icon" width={size} height={size} />
  );
