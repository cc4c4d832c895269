import { openAddress } from '~/platform/openAddress';
import { targetOf, withWayBack, type ServerLink } from './linkTarget';
import { useNavigator } from './useNavigator';

/** Opens a link that the server has sent, inside or outside the app. */
export function useOpenLink() {
  const { navigateGeneric } = useNavigator();
  return function openLink(link: ServerLink) {
    const target = targetOf(link);
    if (!target) console.warn(`The app can’t open the link "${link.link}"`);
    else if ('address' in target) void openAddress(target.address);
    else navigateGeneric(withWayBack(target));
  };
}
