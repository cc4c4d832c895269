import { cacheHelper } from '~/client/cacheHelper';
import type { Company } from '~/graphql';
import { COMPANY_QUERY } from '~/graphql/config/company';
import { platformSwitch } from '~/platform/platformSwitch';
import { readTag } from '~/platform/readTag';
import { mapService } from './mapService';

type Keys = Partial<Pick<Company, 'googleApiKey' | 'googleApiKeyWeb'>>;

/** The retailer's own key for the map services. Browsers need a different one from phones. */
export const mapsKeyOf = (company: Keys | null | undefined): string =>
  platformSwitch({ web: company?.googleApiKeyWeb, mobile: company?.googleApiKey }) ?? '';

/** The retailer's own key, or else the build's. */
export const mapsKey = (): string | null =>
  mapsKeyOf(cacheHelper.readQuery(COMPANY_QUERY)?.company) || readTag('GOOGLE_CLOUD_API_KEY');

let firstKey: string | undefined;

/** Finds the best match for an address or a point. The key of the first call is used until the app ends. */
export async function geocode(key: string | null, place: Parameters<typeof mapService.geocode>[1]) {
  if (!key) throw new Error('no key for the map services');
  firstKey ??= key;
  const [result] = await mapService.geocode(firstKey, place);
  if (!result) throw new Error('no such place');
  return result;
}
