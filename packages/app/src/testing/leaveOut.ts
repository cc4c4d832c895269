type Values = Record<string, unknown>;

/**
 * Changes the data of every answer from now on, on its way from the sample gateway to the app. Returns a function that
 * tells whether the app is waiting for an answer.
 */
export function changeAnswers(change: (data: Values) => Values) {
  const answerInFull = globalThis.fetch;
  let waiting = 0;
  globalThis.fetch = async (url, init) => {
    waiting++;
    const response = await answerInFull(url, init).finally(() => waiting--);
    if (!String(url).endsWith('/graphql')) return response;
    const { data, ...answer } = await response.json();
    return Response.json({ ...answer, data: data && change(data) });
  };
  return () => waiting > 0;
}

/** Lets every answer lack a field, such as "cart.cartItems.product". */
export function leaveOutField(path: string) {
  function without(value: unknown, [name, ...inner]: string[]) {
    for (const record of [value].flat() as (Values | null | undefined)[]) {
      if (inner.length) without(record?.[name], inner);
      else delete record?.[name];
    }
  }
  changeAnswers((data) => {
    without(data, path.split('.'));
    return data;
  });
}

/** Makes the same numbers from 0 to 1 for the same seed. */
function randomNumbers(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

const isId = (name: string) => /^(__typename|_?id|id_erp)$|Id$|_id$/.test(name);

/** Makes a function that leaves out some of an answer's values, chosen by the seed: any but ids are null or missing. */
export function randomlyLacking(seed: number, share = 0.1) {
  const random = randomNumbers(seed);
  function lacking(value: unknown): unknown {
    if (Array.isArray(value)) return value.map((entry) => (random() < share ? null : lacking(entry)));
    if (typeof value !== 'object' || value === null) return value;
    const fields = Object.entries(value).map(([name, field]) => {
      if (isId(name)) return [name, field];
      if (random() < share) return [name, random() < 0.5 ? null : undefined];
      return [name, lacking(field)];
    });
    return Object.fromEntries(fields);
  }
  return lacking as <Data>(data: Data) => Data;
}
