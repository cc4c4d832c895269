import { setTimeout as wait } from 'node:timers/promises';
import { GraphQLError } from 'graphql';
import { Account } from './account';
import { Control } from './control';
import { findRetailer } from './data/retailers';
import { run, type Operation } from './operations';
import { answerPage } from './pages';
import { json, type Reply } from './reply';

export interface GatewayOptions {
  now?: () => Date;
  /** How many milliseconds an access token is valid. */
  tokenLifetime?: number;
}

export interface IncomingRequest {
  /** The full address, as the caller wrote it. */
  url: string;
  method?: string;
  headers?: Record<string, string | string[] | undefined>;
  body?: string;
}

/**
 * The request was carried out, but the connection is cut instead of answering. `hasBegun`: a part of the answer is sent
 * first.
 */
export class AnswerLost extends TypeError {
  constructor(readonly hasBegun: boolean) {
    super('Network request failed');
  }
}

const lowerCased = (headers: IncomingRequest['headers'] = {}) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value ?? '')]),
  );

/**
 * Finds out whose customer is asking. The app sends the account's id. The storefront's server sends the host that its
 * visitor opened, and a browser there sends the page's address.
 */
function accountNamedBy(headers: Record<string, string>) {
  if (headers.accountid) return headers.accountid;
  const host = headers['x-custom-origin'] || headers.origin || '';
  return /^(?:https?:\/\/)?([\w-]+)\.localhost(?::\d+)?$/.exec(host)?.[1] ?? 'pomarim';
}

function readOperation(body = ''): Operation | null {
  try {
    const operation = JSON.parse(body) as Operation;
    if (typeof operation.query !== 'string') return null;
    const [, name] = operation.query.match(/^\s*(?:query|mutation)\s+(\w+)/) ?? [];
    return { ...operation, operationName: operation.operationName ?? name };
  } catch {
    return null;
  }
}

/** Creates a gateway with its own memory. Tests can create as many as they need. */
export function createGateway({
  now = () => new Date(),
  tokenLifetime = 60 * 60 * 1000,
}: GatewayOptions = {}) {
  const accounts = new Map<string, Account>();
  function accountOf(id: string): Account {
    const account = accounts.get(id) ?? new Account(id, now, tokenLifetime);
    accounts.set(id, account);
    return account;
  }

  const control = new Control(accounts, accountOf);

  /** Does the work and answers, unless a test has planned something else for this request. */
  async function answerAsPlanned(
    request: Parameters<Control['receive']>[0],
    work: () => Reply | Promise<Reply>,
  ) {
    const plan = control.receive(request);
    if (plan?.delay) await wait(plan.delay, undefined, { ref: false });
    if (plan?.hold) await control.untilReleased(request);
    if (plan?.status) {
      const { workAfter } = plan;
      if (workAfter === 'release') void control.untilReleased(request).then(work);
      else if (workAfter) void wait(workAfter, undefined, { ref: false }).then(work);
      return json({ message: `Answered with ${plan.status} on request` }, plan.status);
    }
    if (plan?.error) {
      const { message, ...extensions } = plan.error;
      return json({ data: null, errors: [new GraphQLError(message, { extensions })] });
    }
    const reply = await work();
    if (plan?.lose || plan?.cut) throw new AnswerLost(!plan.cut);
    return reply;
  }

  /** Answers a request to any of the gateway's addresses. */
  async function handle({ url, method = 'GET', headers: sent, body }: IncomingRequest): Promise<Reply> {
    const { origin, pathname, searchParams } = new URL(url);
    const headers = lowerCased(sent);
    const account = accountNamedBy(headers);
    const sessionId = headers['session-id'] ?? '';

    if (pathname === '/graphql') {
      const operation = method === 'POST' ? readOperation(body) : null;
      if (!operation) return json({ errors: [{ message: 'Send an operation as JSON with POST' }] }, 400);
      if (!findRetailer(account)) {
        const message = `No retailer "${account}": it needs an account file, and a new start of the gateway`;
        console.error(message);
        return json({ errors: [{ message }] }, 404);
      }
      const { operationName = '', variables = {} } = operation;
      const token = (headers.authorization ?? '').replace(/^Bearer\s*/i, '');
      return answerAsPlanned({ operation: operationName, variables, headers, account, sessionId }, async () =>
        json(await run(operation, { account: accountOf(account), token, sessionId, address: origin })),
      );
    }
    const query = Object.fromEntries(searchParams);
    return answerAsPlanned({ operation: pathname, variables: query, headers, account, sessionId }, () =>
      answerPage(pathname, { query, method, accountOf }),
    );
  }

  return {
    control,
    handle,
    account: accountOf,

    /** Answers one GraphQL operation, for tests that don't use the app's client. */
    async answer({ headers, ...operation }: Operation & { headers?: Record<string, string> }) {
      const request = { url: 'http://localhost:4000/graphql', method: 'POST', headers };
      const { body } = await handle({ ...request, body: JSON.stringify(operation) });
      return JSON.parse(String(body)) as {
        data?: Record<string, unknown> | null;
        errors?: { message: string; extensions?: Record<string, unknown> }[];
      };
    },

    /** Replaces the platform's `fetch`, so that the whole app can run without a network. */
    async fetch(url: string | URL | Request, init: RequestInit = {}): Promise<Response> {
      const { status, type, body } = await handle({
        url: url instanceof Request ? url.url : String(url),
        method: init.method,
        headers: Object.fromEntries(new Headers(init.headers)),
        body: init.body ? String(init.body) : undefined,
      });
      return new Response(typeof body === 'string' ? body : new Uint8Array(body), {
        status,
        headers: { 'content-type': type },
      });
    },
  };
}

export type Gateway = ReturnType<typeof createGateway>;
