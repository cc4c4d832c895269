import { readTag } from '~/platform/readTag';
import { timeLimit } from '~/utils/timeLimit';

/** The address of one of Google's services for maps, with the values in the given order. */
export function mapsAddress(path: string, values: Record<string, string>) {
  const service = readTag('MAPS_URL') || 'https://maps.googleapis.com';
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `${service}/maps/api/${path}?${query.join('&')}`;
}

/** Error messages leave out the address, because it may contain a key. */
export async function getJson(address: string): Promise<unknown> {
  const response = await timeLimit(15_000, fetch(address));
  if (!response.ok) throw new Error(`The service answered with status ${response.status}`);
  return response.json();
}
