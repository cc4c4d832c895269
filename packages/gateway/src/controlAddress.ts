import type { Gateway, IncomingRequest } from './gateway';
import type { Reply } from './pages';

const json = (value: unknown, status = 200): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(value ?? null),
});

/**
 * "/control/<function>" with the function's argument as JSON (POST) or in the query (GET): for tests and
 * developers, so never in production.
 */
export function answerControl({ control }: Gateway, { url, method, body }: IncomingRequest): Reply | null {
  const { pathname, searchParams } = new URL(url);
  if (!pathname.startsWith('/control/') || process.env.NODE_ENV === 'production') return null;
  const functions: Record<string, (argument: never) => unknown> = {
    next: (plan: Parameters<typeof control.next>[0]) => control.next(plan),
    requests: (which: Parameters<typeof control.requests>[0]) => control.requests(which),
    expireTokens: (which: Parameters<typeof control.expireTokens>[0]) => control.expireTokens(which),
    deliver: (message: Parameters<typeof control.deliver>[0]) => control.deliver(message),
    change: (changes: Parameters<typeof control.change>[0]) => control.change(changes),
    messages: (which: Parameters<typeof control.messages>[0]) => control.messages(which),
    reset: (which: Parameters<typeof control.reset>[0]) => control.reset(which),
  };
  const name = pathname.slice('/control/'.length);
  if (!Object.hasOwn(functions, name))
    return json({ message: `There is ${Object.keys(functions).join(', ')}` }, 404);
  try {
    const argument = method === 'POST' && body ? JSON.parse(body) : Object.fromEntries(searchParams);
    return json(functions[name](argument as never));
  } catch (error) {
    return json({ message: String(error) }, 400);
  }
}
