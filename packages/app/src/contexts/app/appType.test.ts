import { appTypeOf } from './appType';

const halves = (club: boolean, shop: boolean) => ({
  club: { app: { active: club }, web: { active: true } },
  ecommerce: { app: { active: shop }, web: { active: true } },
});
const company = { domain: 'pomarim' };

test.each([
  ['no configuration yet', null, undefined, false, 'loading'],
  ['the company on its way', halves(true, true), undefined, true, 'loading'],
  ['both halves', halves(true, true), company, false, 'phygital'],
  ['a shop without its company beside a club', halves(true, true), undefined, false, 'club'],
  ['the club', halves(true, false), undefined, false, 'club'],
  ['the shop', halves(false, true), company, false, 'ecommerce'],
  ['a shop without its company', halves(false, true), undefined, false, 'unavailable'],
  ['neither half, though the browser has both', halves(false, false), company, false, 'unavailable'],
])('%s', (_, configuration, receivedCompany, isLoadingCompany, appType) => {
  expect(appTypeOf({ configuration, company: receivedCompany, isLoadingCompany })).toBe(appType);
});
