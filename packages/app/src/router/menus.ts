import { IAppType } from '~/contexts/app/appType';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';

type ButtonFields = Pick<MenuButton, 'id' | 'icon' | 'title' | 'link' | 'club' | 'ecommerce'>;

/** A button of the app itself, in the form of the server's buttons. */
export const createButton = (fields: ButtonFields): MenuButton => ({
  ...fields,
  iconType: 'EXTERNAL',
  type: 'INTERNAL',
  flagText: '',
  fetchCustomUrl: null,
});

const ownButton = (link: RouteName, icon: string, title: string) =>
  createButton({ id: link, link, icon, title: translate(title), club: true, ecommerce: true });

/** Without the shop or without the club, the bottom bar has room for two more buttons. */
const buttonsBesideHome = 2;

/** Divides the app's own buttons and the server's between the bottom bar and the side menu. */
export function buildMenuLists(serverButtons: readonly MenuButton[], appType?: IAppType) {
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  const hasClub = appType === IAppType.Phygital || appType === IAppType.ClubOnly;

  const bottom: MenuButton[] = [];
  if (hasShop) bottom.push(ownButton('home', 'shopping-cart', 'component.menu.ecommerce'));
  if (hasClub) bottom.push(ownButton('club_home', 'percent', 'component.menu.club'));
  const drawer = [
    ownButton('notifications', 'bell', 'component.menu.notification'),
    ownButton('config', 'cog', 'component.menu.config'),
  ];

  for (const button of serverButtons) {
    if ((!button.club && !button.ecommerce) || button.id === 'config') continue;
    const isWanted =
      (appType === IAppType.ClubOnly && button.club) ||
      (appType === IAppType.EcommerceOnly && button.ecommerce);
    const list = isWanted && bottom.length <= buttonsBesideHome ? bottom : drawer;
    list.push(withCurrentName(button));
  }
  return { bottom, drawer };
}

/** The server still uses the flyers' old name. */
const withCurrentName = (button: MenuButton): MenuButton =>
  button.id === 'FlyersScreen' || button.link === 'FlyersScreen'
    ? { ...button, id: 'flyer_screen', link: 'flyer_screen' }
    : button;
