/*
 * Asks the map services over HTTP: both methods turn their arguments into query values and leave
 * the request and the check for a refusal to `ask`.
 */
import { sessionId } from '~/client/client';
import { currentLanguage } from '~/utils/currentLanguage';
import { getJson, mapsAddress } from './getJson';
import type { GeocodingResult, MapService, Prediction } from './types';

/**
 * `Answer` is the caller's claim about the shape; nothing checks it at run time.
 */
async function ask<Answer>(path: string, values: Record<string, string>) {
  const answer = await getJson(mapsAddress(`${path}/json`, values));
  // the answer to an invalid key has the HTTP status of a success, but no results
  const { error_message: refusal } = answer as { error_message?: string };
  if (refusal) throw new Error(refusal);
  return answer as Answer;
}

/** Google's web services for maps. */
export const mapService: MapService = {
  async findPlaces(key, input) {
    const { predictions } = await ask<{ predictions: Prediction[] }>('place/autocomplete', {
      input,
      types: 'address',
      key,
      sessiontoken: sessionId,
      language: currentLanguage(),
      components: 'country:br',
    });
    return predictions;
  },

  async geocode(key, place) {
    // A point becomes one text, so -23.5 and -46.6 are sent as `latlng` "-23.5,-46.6"; an address
    // is passed on as it is.
    const wanted = 'address' in place ? place : { latlng: `${place.location.lat},${place.location.lng}` };
    const values = { ...wanted, key, language: currentLanguage() };
    return (await ask<{ results: GeocodingResult[] }>('geocode', values)).results;
  },
};
