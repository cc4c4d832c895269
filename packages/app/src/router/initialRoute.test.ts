/*
 * Checks the route that the app opens with, and above all which reason wins when several apply.
 */
import { initialRouteOf } from './initialRoute';

const switches = (active: boolean) => ({ app: { active }, web: { active } });
const plain = { club: switches(true), consumerApp: { startWithRetailerFlagSelector: false } };
const withFlags = { club: switches(true), consumerApp: { startWithRetailerFlagSelector: true } };
/**
 * The flag selector is still switched on here, but the club is off, so the selector must not open.
 */
const withFlagsForShop = { ...withFlags, club: switches(false) };

// Several rows set a later reason against an earlier one. With withFlags and no screenOpen, for
// example, both the tutorial and the flag selector could apply, and how_app_works wins because
// screenOpen is tested first. The type "loading" doesn't hold the app back: only a missing
// configuration does.
test.each([
  ['nothing, before the configuration has come', undefined, 'phygital', null, 'ecommerce'],
  ['the tutorial, on a first start', 'how_app_works', 'phygital', plain, undefined],
  ['the tutorial, also before a flag is chosen', 'how_app_works', 'club', withFlags, undefined],
  [
    'the notice that shop and club are closed, before all else',
    'unavaliable',
    'unavailable',
    withFlags,
    undefined,
  ],
  ['the choice of a flag', 'select_store_new', 'club', withFlags, 'in_place'],
  ['the home of a shop without a club, which has no flags', 'home', 'loading', withFlagsForShop, 'ecommerce'],
  ['the club, where it was open last', 'club_home', 'phygital', plain, 'in_place'],
  ['the shop, where it was open last', 'home', 'phygital', plain, 'ecommerce'],
  ['a home, while it isn’t known yet whether there are shop and club', 'home', 'loading', plain, 'ecommerce'],
] as const)('the app opens with %s', (_, route, appType, configuration, screenOpen) => {
  expect(initialRouteOf({ appType, configuration, screenOpen })).toBe(route);
});
