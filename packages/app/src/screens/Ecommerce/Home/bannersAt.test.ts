/*
 * Sends one list of banners through bannersAt and then through both versions of bannerWindows, the
 * app's and the site's, and compares the names that come out.
 */
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';
import { bannersAt } from './bannersAt';
import { bannerWindows } from './bannerWindows';
import * as site from './bannerWindows.site';

test('each place shows its own banners, and a type that the app does not know shows nowhere', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // HOME_HEADER and HOME_BODY are known types with no place, so they vanish quietly. HOME_CEILING
  // is unknown and must warn as well.
  const banners = [
    ['HOME', 'ALL'],
    ['HOME', 'MOBILE'],
    ['HOME', 'DESKTOP'],
    ['HOME_HEADER', 'ALL'],
    ['HOME_BODY', 'ALL'],
    ['HOME_MAIN', 'DESKTOP'],
    ['HOME_CEILING', 'ALL'],
  ].map(([type, device]) => ({ type, device, name: `${type} ${device}` }) as StoreBanner);
  const namesOf = (some: StoreBanner[]) => some.map(({ name }) => name);
  const header = bannersAt('header', banners);
  const inWindows = (sort: typeof bannerWindows) => sort(header).map((window) => namesOf(window.banners));

  // Of the three HOME banners the app keeps two. The site has two windows, and the one for all
  // devices appears in both.
  const onPhones = ['HOME ALL', 'HOME MOBILE'];
  expect(inWindows(bannerWindows)).toEqual([onPhones]);
  expect(inWindows(site.bannerWindows)).toEqual([onPhones, ['HOME ALL', 'HOME DESKTOP']]);
  expect(namesOf(bannersAt('main', banners))).toEqual(['HOME_MAIN DESKTOP']);
  expect(warn).toHaveBeenCalledWith('Nothing shows banners of the type "HOME_CEILING"');
});
