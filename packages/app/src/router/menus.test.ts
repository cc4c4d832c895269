/*
 * Checks how the server's buttons are divided between the bottom bar and the drawer for each type
 * of app.
 */
import type { IAppType } from '~/contexts/app/appType';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { buildMenuLists, createButton } from './menus';

/**
 * The halves are searched for the words "shop" and "club", so "neither" sets both to false. The
 * extra fields come last and replace the defaults.
 */
const button = (id: string, halves: string, more: Partial<MenuButton> = {}): MenuButton => ({
  ...createButton({
    id,
    link: id,
    icon: '',
    title: id,
    ecommerce: halves.includes('shop'),
    club: halves.includes('club'),
  }),
  ...more,
});

/**
 * The order counts, as the first suitable buttons get the room in the bar. config and raffle are
 * left out: the app has its own config, and raffle belongs to no half.
 */
const sent = [
  button('orders', 'shop'),
  button('points', 'club'),
  button('stores', 'shop and club'),
  button('config', 'shop'),
  button('raffle', 'neither'),
  button('department', 'shop'),
  button('flyers', 'club', { link: 'FlyersScreen' }),
];

// For "ecommerce" the bar starts with home. orders and stores are added at lengths 1 and 2, and
// department finds 3 and goes to the drawer.
test.each<[IAppType, bottom: string, drawer: string]>([
  ['phygital', 'home club_home', 'notifications config orders points stores department flyer_screen'],
  ['ecommerce', 'home orders stores', 'notifications config points department flyer_screen'],
  ['club', 'club_home points stores', 'notifications config orders department flyer_screen'],
  ['unavailable', '', 'notifications config orders points stores department flyer_screen'],
])('the menus of an app of the type "%s"', (appType, bottom, drawer) => {
  const lists = buildMenuLists(sent, appType);
  expect(lists.bottom.map(({ link }) => link).join(' ')).toBe(bottom);
  expect(lists.drawer.map(({ link }) => link).join(' ')).toBe(drawer);
  expect([...lists.bottom, ...lists.drawer].some(({ id }) => id === 'FlyersScreen')).toBe(false);
});
