/*
 * Feeds links, as the server could send them, to `targetOf` and compares the whole target; null
 * means that nothing opens.
 */
import { targetOf, type ServerLink } from './linkTarget';

const link = (type: string, to: string | null, fetchCustomUrl?: ServerLink['fetchCustomUrl']) => ({
  type,
  link: to,
  fetchCustomUrl,
});

// The type is looked at before the link: "points" is a route when INTERNAL, but stays a plain
// address when EXTERNAL. "register" turns into "auth" because the link carries no `username`. The
// script's scheme has to be recognised despite the leading space and the line break.
test.each([
  ['a route', link('INTERNAL', 'points'), { route: 'points' }],
  [
    'a route with a parameter',
    link('INTERNAL', 'club_offers?type=personalized'),
    { route: 'club_offers', params: { type: 'personalized' } },
  ],
  [
    'a new account, for which the login name is still missing',
    link('INTERNAL', 'register'),
    { route: 'auth', params: { redirecting: 'true' } },
  ],
  ['nothing', link('INTERNAL', null), null],
  ['an unknown name', link('INTERNAL', 'teleport'), null],
  ['a name that every object has', link('INTERNAL', 'constructor'), null],
  [
    'an outside address, even one that names a route',
    link('EXTERNAL', 'points', 'TALVERO'),
    { route: 'external_site', params: { uri: 'points', customUrl: 'TALVERO' } },
  ],
  [
    'a partner without an address',
    link('EXTERNAL', null, 'VIP_COMMERCE'),
    { route: 'external_site', params: { uri: null, customUrl: 'VIP_COMMERCE' } },
  ],
  ['nowhere', link('EXTERNAL', ''), null],
  ['a chat', link('EXTERNAL', 'whatsapp://send?phone=55'), { address: 'whatsapp://send?phone=55' }],
  ['a script', link('EXTERNAL', ' java\nscript:alert(1)'), null],
])('a link to %s', (_, sent, target) => {
  expect(targetOf(sent)).toEqual(target);
});
