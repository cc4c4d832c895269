import { timeLimit } from '~/utils/timeLimit';
import { push } from './push';

/** This device's push token, for login and logout. They don't wait for it long, and go on with an empty one. */
export const pushToken = (): Promise<string> => timeLimit(2000, push.readToken()).catch(() => '');
