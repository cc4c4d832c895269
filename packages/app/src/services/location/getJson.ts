import { timeLimit } from '~/utils/timeLimit';

/** Query values in the order given, percent-encoded. */
export const query = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

/** Errors don't name the address: it may carry a key. */
export async function getJson(address: string): Promise<unknown> {
  const response = await timeLimit(15_000, fetch(address));
  if (!response.ok) throw new Error(`The service answered with status ${response.status}`);
  return response.json();
}
