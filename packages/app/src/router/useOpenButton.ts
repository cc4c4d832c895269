import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { useNavigator } from '~/navigation/useNavigator';
import { openAddress } from '~/platform/openAddress';
import { targetOf } from './menus';

/** Opens what a menu button leads to, inside the app or outside. */
export function useOpenButton() {
  const { navigate } = useNavigator();
  return function openButton(button: MenuButton) {
    const target = targetOf(button);
    if (!target) return;
    if ('address' in target) void openAddress(target.address);
    else navigate(target.route, target.params);
  };
}
