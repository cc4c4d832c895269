/*
 * Checks how the switches for club and shop, together with the company, decide the app type. A
 * missing company takes away the shop but leaves the club.
 */
import { appTypeOf } from './appType';

/**
 * The browser's switches stay on throughout, so a result that read them instead of the app's would
 * differ in the last row.
 */
const switches = (club: boolean, shop: boolean) => ({
  club: { app: { active: club }, web: { active: true } },
  ecommerce: { app: { active: shop }, web: { active: true } },
});
const company = { domain: 'pomarim' };

// Loading comes first: a company on its way hides even an active club. Once loading ends without a
// company, the same switches give `club`.
test.each([
  ['no configuration yet', null, undefined, false, 'loading'],
  ['the company on its way', switches(true, true), undefined, true, 'loading'],
  ['the club and the shop', switches(true, true), company, false, 'phygital'],
  ['a shop without its company beside a club', switches(true, true), undefined, false, 'club'],
  ['the club', switches(true, false), undefined, false, 'club'],
  ['the shop', switches(false, true), company, false, 'ecommerce'],
  ['a shop without its company', switches(false, true), undefined, false, 'unavailable'],
  ['neither, though the browser has both', switches(false, false), company, false, 'unavailable'],
])('%s', (_, configuration, receivedCompany, isLoadingCompany, appType) => {
  expect(appTypeOf({ configuration, company: receivedCompany, isLoadingCompany })).toBe(appType);
});
