import { timeLimit } from '~/utils/timeLimit';

/** Writes the query part of an address, in the given order. */
export const query = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

/** Error messages leave out the address, because it may contain a key. */
export async function getJson(address: string): Promise<unknown> {
  const response = await timeLimit(15_000, fetch(address));
  if (!response.ok) throw new Error(`The service answered with status ${response.status}`);
  return response.json();
}
