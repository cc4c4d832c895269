import type { PermissionResponse } from 'expo';

type Ask = () => Promise<Pick<PermissionResponse, 'granted' | 'canAskAgain'>>;

interface Permission {
  read: Ask;
  request: Ask;
}

/**
 * Asks for several permissions, and resolves to whether the customer grants them all. Only undecided ones are asked
 * for, and none if one has been refused for good.
 */
export async function askFor(permissions: Permission[]): Promise<boolean> {
  const known = await Promise.all(permissions.map(({ read }) => read()));
  if (known.some(({ granted, canAskAgain }) => !granted && !canAskAgain)) return false;
  for (const [place, { request }] of permissions.entries()) {
    if (!known[place].granted && !(await request()).granted) return false;
  }
  return true;
}
