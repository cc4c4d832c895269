import { cacheHelper } from '~/client/cacheHelper';
import type { Company } from '~/graphql';
import { COMPANY_QUERY } from '~/graphql/config/company';
import { platformSwitch } from '~/platform/platformSwitch';
import { currentLanguage } from '~/utils/currentLanguage';
import { readTag } from '~/platform/readTag';
import { getJson, query } from './getJson';

type Keys = Partial<Pick<Company, 'googleApiKey' | 'googleApiKeyWeb'>>;

/** The retailer's own key for the map services. Browsers need a different one from phones. */
export const mapsKeyOf = (company: Keys | null | undefined): string =>
  platformSwitch({ web: company?.googleApiKeyWeb, mobile: company?.googleApiKey }) ?? '';

/** The retailer's own key, or else the build's. */
export const mapsKey = (): string | null =>
  mapsKeyOf(cacheHelper.readQuery(COMPANY_QUERY)?.company) || readTag('GOOGLE_CLOUD_API_KEY');

export async function askMaps(path: string, values: Record<string, string>): Promise<unknown> {
  const service = readTag('MAPS_URL') || 'https://maps.googleapis.com';
  const answer = await getJson(`${service}/maps/api/${path}/json?${query(values)}`);
  // the answer to an invalid key has the HTTP status of a success, but no results
  const { error_message: refusal } = answer as { error_message?: string };
  if (refusal) throw new Error(refusal);
  return answer;
}

export interface GeocodingResult {
  address_components: { types: string[]; long_name: string; short_name: string }[];
  geometry: { location: { lat: number; lng: number } };
}

let firstKey: string | undefined;

/** Finds the best match for an address or a point. The key of the first call is used until the app ends. */
export async function geocode(
  key: string | null,
  place: { address: string } | { latlng: string },
): Promise<GeocodingResult> {
  if (!key) throw new Error('no key for the map services');
  firstKey ??= key;
  const answer = await askMaps('geocode', { ...place, key: firstKey, language: currentLanguage() });
  const [result] = (answer as { results: GeocodingResult[] }).results;
  if (!result) throw new Error('no such place');
  return result;
}
