/*
 * Checks `askFor` against made-up permissions with fixed answers, comparing both the result and
 * which permissions were requested.
 */
import { askFor } from './permissions';

const granted = { granted: true, canAskAgain: true };
const open = { granted: false, canAskAgain: true };
const blocked = { granted: false, canAskAgain: false };

test.each([
  ['nothing that is already granted', [granted, granted], [], true],
  ['what is still undecided', [granted, open], [1], true],
  ['nothing if one was refused for good', [open, blocked], [], false],
])('asks for %s', async (_, known, asked, answer) => {
  const requests: number[] = [];
  // Each request notes its place in the list and then grants, so [granted, open] leaves [1]: only
  // the second was asked for.
  const permissions = known.map((state, place) => ({
    read: async () => state,
    request: async () => (requests.push(place), granted),
  }));
  expect([await askFor(permissions), requests]).toEqual([answer, asked]);
});

test('one refusal is enough', async () => {
  const request = jest.fn(async () => blocked);
  const permission = { read: async () => open, request };
  expect(await askFor([permission, permission])).toBe(false);
  // The loop ends at the first refusal, so the second permission is never requested.
  expect(request).toHaveBeenCalledTimes(1);
});
