import { IAppType } from '~/contexts/app/appType';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';

type ButtonFields = Pick<MenuButton, 'id' | 'icon' | 'title' | 'link' | 'club' | 'ecommerce'>;

/** A button that the app brings along, in the form of the server's. */
export const createButton = (fields: ButtonFields): MenuButton => ({
  ...fields,
  iconType: 'EXTERNAL',
  type: 'INTERNAL',
  flagText: '',
  fetchCustomUrl: null,
});

const ownButton = (link: RouteName, icon: string, title: string) =>
  createButton({ id: link, link, icon, title: translate(title), club: true, ecommerce: true });

/** An app with one half has room in its bottom bar for two buttons beside the home. */
const buttonsBesideHome = 2;

/** Parts the app's own buttons and the server's into the bottom bar and the drawer. */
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
    list.push(withPresentLink(button));
  }
  return { bottom, drawer };
}

/** The server still names the flyers as an earlier app did. */
const withPresentLink = (button: MenuButton): MenuButton =>
  button.id === 'FlyersScreen' || button.link === 'FlyersScreen'
    ? { ...button, id: 'flyer_screen', link: 'flyer_screen' }
    : button;
