import { sessionId } from '~/client/client';
import { translate } from '~/i18n/translate';
import { randomUuid } from '~/platform/uuid';
import { currentLanguage } from '~/utils/currentLanguage';
import type { PlaceSuggestion } from '../types';
import { PlaceError } from './errors';
import { askMaps, mapsKey } from './maps';

interface Prediction {
  terms?: { value?: string }[];
  types?: string[];
  structured_formatting?: { main_text?: string; secondary_text?: string };
}

export class GooglePlaceService {
  async getPlaces(term: string): Promise<PlaceSuggestion[]> {
    const key = mapsKey();
    if (!key) throw new PlaceError(translate('errors.google_key_missing'));
    if (!term) throw new PlaceError(translate('errors.no_search_term'));

    try {
      const answer = await askMaps('place/autocomplete', {
        input: term,
        types: 'address',
        key,
        sessiontoken: sessionId,
        language: currentLanguage(),
        components: 'country:br',
      });
      // the table of municipalities is large, and only a search needs it
      const { getIdIbge } = await import('~/utils/ibge');
      return (answer as { predictions: Prediction[] }).predictions.map((prediction) => {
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
