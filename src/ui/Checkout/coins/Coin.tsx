import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';

/** A coin as the customer's tier has it, or else the programme's own. */
export const Coin = ({ uri, size }: { readonly uri?: string; readonly size: number }) =>
  uri ? (
    <NetworkImage uri={uri} resizeMode="contain" default={{ image: 'gifthub_point_icon' }} style={{ width: size, height: size }} />
  ) : (
    <Picture name="gifthub_point_icon" width={size} height={size} />
  );
