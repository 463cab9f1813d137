import { openOutside } from '@/platform/links';
import { selectAppMarketLink } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { isIOS } from '@/utils/system';

/** Opens the app's page in the phone's store; nothing where the service names none. */
export function useStoreLink() {
  const links = useSelector(selectAppMarketLink);
  const link = isIOS ? links?.iOS : links?.android;
  return link ? () => void openOutside(link) : undefined;
}
