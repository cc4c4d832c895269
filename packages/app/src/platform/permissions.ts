import type { PermissionResponse } from 'expo';

type Ask = () => Promise<Pick<PermissionResponse, 'granted' | 'canAskAgain'>>;

interface Permission {
  read: Ask;
  request: Ask;
}

/** Whether the customer allows all of it. Only what they haven't decided is asked, and nothing where one is refused. */
export async function askFor(permissions: Permission[]): Promise<boolean> {
  const known = await Promise.all(permissions.map(({ read }) => read()));
  if (known.some(({ granted, canAskAgain }) => !granted && !canAskAgain)) return false;
  for (const [place, { request }] of permissions.entries()) {
    if (!known[place].granted && !(await request()).granted) return false;
  }
  return true;
}
