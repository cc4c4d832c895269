import { termsToAccept } from './terms';

const version = (number: string | null) =>
  number && { version: number === 'unnumbered' ? null : number, content: '' };

test.each([
  // the current terms of club and shop, the accepted ones, and the terms that the customer has to accept now
  ['3', '2', '3', '1', 'ecommerce'],
  ['3', '2', '2', '1', 'ecommerce'],
  ['3', '2', '2', '2', 'club'],
  ['3', '2', '3', '2', null],
  ['3', null, '3', null, null],
  [null, '2', null, '2', null],
  ['3', 'unnumbered', '2', '1', 'club'],
  ['unnumbered', null, '2', null, null],
])('terms %s and %s, of which %s and %s are accepted', (club, shop, acceptedClub, acceptedShop, asked) => {
  const terms = { loyaltyTerms: version(club) || null, ecommerceTerms: version(shop) || null };
  const accepted = {
    lastAcceptedTermsVersion: acceptedClub,
    lastEcommerceAcceptedTermsVersion: acceptedShop,
  };
  expect(termsToAccept(accepted, terms)).toBe(asked);
});
