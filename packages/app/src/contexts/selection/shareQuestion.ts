import { client } from '~/client/client';

const sharedFor = 5 * 60_000;

/**
 * Lets many components ask about the same thing at once: one request goes out, and its answer serves whoever asks in
 * the next minutes. `ask` says whether the answer is good for that; a failure never is.
 */
export function shareQuestion(ask: (id: string) => Promise<boolean>) {
  let asked: Map<string, number> | undefined;

  function begin() {
    const fresh = new Map<string, number>();
    const forget = async () => fresh.clear();
    client.onClearStore(forget);
    client.onResetStore(forget);
    return fresh;
  }

  return async (id: string) => {
    asked ??= begin();
    if (Date.now() - (asked.get(id) ?? -Infinity) < sharedFor) return;
    asked.set(id, Date.now());
    const isShared = await ask(id).catch(() => false);
    if (!isShared) asked.delete(id);
  };
}
