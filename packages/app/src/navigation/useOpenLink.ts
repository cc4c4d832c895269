import { openAddress } from '~/platform/openAddress';
import { targetOf, type ServerLink } from './linkTarget';
import { useNavigator } from './useNavigator';

/** Opens what the server put behind a link, inside the app or outside. */
export function useOpenLink() {
  const { navigate } = useNavigator();
  return function openLink(link: ServerLink) {
    const target = targetOf(link);
    if (!target) console.warn(`Nothing opens for the link "${link.link}"`);
    else if ('address' in target) void openAddress(target.address);
    else navigate(target.route, target.params);
  };
}
