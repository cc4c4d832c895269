import { client } from '~/client/client';

const sharedFor = 5 * 60_000;

/**
 * Lets many components request the same data with a single request. After a call, further calls with the same id do
 * nothing for some minutes, unless `send` has failed or returned false.
 */
export function shareRequest(send: (id: string) => Promise<boolean>) {
  /** The time of the last request for each id. */
  let sentAt: Map<string, number> | undefined;

  function createMap() {
    const times = new Map<string, number>();
    const forget = async () => times.clear();
    client.onClearStore(forget);
    client.onResetStore(forget);
    return times;
  }

  return async (id: string) => {
    sentAt ??= createMap();
    if (Date.now() - (sentAt.get(id) ?? -Infinity) < sharedFor) return;
    sentAt.set(id, Date.now());
    const isShared = await send(id).catch(() => false);
    if (!isShared) sentAt.delete(id);
  };
}
