import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';
import { bannersAt } from './bannersAt';

test('each place shows its own banners, and a type that the app does not know shows nowhere', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const banners = [
    ['HOME', 'ALL'],
    ['HOME', 'MOBILE'],
    ['HOME', 'DESKTOP'],
    ['HOME_HEADER', 'ALL'],
    ['HOME_BODY', 'ALL'],
    ['HOME_MAIN', 'DESKTOP'],
    ['HOME_CEILING', 'ALL'],
  ].map(([type, device]) => ({ type, device, name: `${type} ${device}` }) as StoreBanner);
  const namesAt = (place: 'header' | 'main') => bannersAt(place, banners).map(({ name }) => name);

  expect(namesAt('header')).toEqual(['HOME ALL', 'HOME MOBILE']);
  expect(namesAt('main')).toEqual(['HOME_MAIN DESKTOP']);
  expect(warn).toHaveBeenCalledWith('Nothing shows banners of the type "HOME_CEILING"');
});
