import { openOutside } from '@/platform/device/links';
import { selectAppMarketLink } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { isIOS } from '@/utils/system';

/** Returns a function that opens the app's page in the store; undefined if the service hasn't set one. */
export function useStoreLink() {
  const links = useSelector(selectAppMarketLink);
  const link = isIOS ? links?.iOS : links?.android;
  return link ? () => void openOutside(link) : undefined;
}
