import type { TypedDocumentNode } from '@apollo/client';
import { print } from 'graphql';
import { createGateway, type GatewayOptions } from './gateway';

/** Imitates one customer's app, with its own gateway. */
export function openApp({ account = 'pomarim', ...options }: GatewayOptions & { account?: string } = {}) {
  const gateway = createGateway(options);
  const headers: Record<string, string> = { accountid: account, 'session-id': 'test' };

  /** Sends one of the app's documents. A refusal is thrown, with its code and exception. */
  async function ask<Data, Variables extends Record<string, unknown>>(
    document: TypedDocumentNode<Data, Variables>,
    ...[variables]: {} extends Variables ? [variables?: Variables] : [variables: Variables]
  ): Promise<Data> {
    const { data, errors } = await gateway.answer({ query: print(document), variables, headers });
    if (errors) throw Object.assign(new Error(errors[0].message), errors[0].extensions);
    return data as Data;
  }
  return { gateway, headers, ask };
}
