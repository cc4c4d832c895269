import { translate } from '~/i18n/translate';
import { randomUuid } from '~/platform/uuid';
import type { PlaceSuggestion } from '../types';
import { PlaceError } from './errors';
import { mapsKey } from './maps';
import { mapService } from './mapService';
import type { Prediction } from './types';

export class GooglePlaceService {
  async getPlaces(term: string): Promise<PlaceSuggestion[]> {
    const key = mapsKey();
    if (!key) throw new PlaceError(translate('errors.google_key_missing'));
    if (!term) throw new PlaceError(translate('errors.no_search_term'));

    try {
      const predictions = await mapService.findPlaces(key, term);
      // the table of municipalities is large, and only a search needs it
      const { getIdIbge } = await import('~/utils/ibge');
      return predictions.map((prediction) => {
        const place = toPlace(prediction);
        const { name, state } = place.city;
        return { ...place, city: { ...place.city, id: getIdIbge(state.federativeUnit, name) } };
      });
    } catch {
      throw new PlaceError(translate('errors.unexpected'));
    }
  }
}

/**
 * `terms` lists the parts of an address from the street to the country. Only if there are six does it include the house
 * number, in second place.
 */
function toPlace({ terms = [], types = [], structured_formatting: texts }: Prediction): PlaceSuggestion {
  const term = (place: number) => terms[place]?.value ?? '';
  const title = texts?.main_text ?? '';
  const hasNumber = terms.length === 6;
  const afterNumber = hasNumber ? 2 : 1;

  let [street, number] = [term(0), hasNumber ? term(1) : ''];
  if (!hasNumber && title.includes(', ')) [street, number] = title.split(', ');
  const state = term(afterNumber + 2);
  return {
    id: randomUuid(),
    title,
    description: texts?.secondary_text ?? '',
    street,
    number,
    neighborhood: types.includes('street_address') ? term(afterNumber) : '',
    city: { id: '', name: term(afterNumber + 1), state: { name: state, federativeUnit: state } },
    postalCode: '',
    complement: '',
    coordinates: null,
    main: false,
    type: 'HOME',
  };
}
