import type { Control } from './control';
import type { Gateway, IncomingRequest } from './gateway';
import { json, type Reply } from './reply';

const functions = [
  'next',
  'release',
  'requests',
  'expireTokens',
  'deliver',
  'buy',
  'changeOrder',
  'change',
  'messages',
  'reset',
] as const satisfies (keyof Control)[];

const isFunction = (name: string): name is (typeof functions)[number] =>
  (functions as readonly string[]).includes(name);

/**
 * Calls a function of `Control` at "/control/<function>". The argument is JSON (POST) or in the query (GET). For tests
 * and developers only, so it is closed in production.
 */
export function answerControl({ control }: Gateway, { url, method, body }: IncomingRequest): Reply | null {
  const { pathname, searchParams } = new URL(url);
  if (!pathname.startsWith('/control/') || process.env.NODE_ENV === 'production') return null;
  const name = pathname.slice('/control/'.length);
  if (!isFunction(name)) return json({ message: `There is ${functions.join(', ')}` }, 404);
  try {
    const argument = method === 'POST' && body ? JSON.parse(body) : Object.fromEntries(searchParams);
    return json(control[name](argument as never));
  } catch (error) {
    return json({ message: String(error) }, 400);
  }
}
