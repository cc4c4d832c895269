import { print, type DocumentNode } from 'graphql';
import { createGateway, type GatewayOptions } from './gateway';

/** One customer's app in front of a gateway of its own, for tests. */
export function openApp(options: GatewayOptions & { account?: string } = {}) {
  const gateway = createGateway(options);
  const headers: Record<string, string> = { accountid: options.account ?? 'pomarim', 'session-id': 'test' };

  /** Sends a document of the app; a refusal is thrown with its code and exception. */
  async function ask<Data = Record<string, never>>(
    document: DocumentNode,
    variables: Record<string, unknown> = {},
  ): Promise<Data> {
    const { data, errors } = await gateway.answer({ query: print(document), variables, headers });
    if (errors) throw Object.assign(new Error(errors[0].message), errors[0].extensions);
    return data as Data;
  }
  return { gateway, headers, ask };
}
