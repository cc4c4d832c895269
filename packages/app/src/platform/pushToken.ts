import { timeLimit } from '~/utils/timeLimit';
import { push } from './push';

/** The address at which push messages reach this device, for a login or a logout, which don't wait for it long. */
export const pushToken = (): Promise<string> => timeLimit(2000, push.readToken()).catch(() => '');
