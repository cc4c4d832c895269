import type { Position } from '~/platform/position';
import { currentLanguage } from '~/utils/currentLanguage';
import { timeLimit } from '~/utils/timeLimit';
import { mapsAddress } from './getJson';
import type { GeocodingResult, MapService, Prediction } from './types';

type Callback<Answer> = (answers: Answer[] | null, status: string) => void;
type Match = Omit<GeocodingResult, 'geometry'> & { geometry: { location: { toJSON(): Position } } };

/** The part of Google's library that is used here. */
interface Library {
  places: {
    AutocompleteService: new () => {
      getPlacePredictions(request: object, callback: Callback<Prediction>): void;
    };
  };
  Geocoder: new () => { geocode(request: object, callback: Callback<Match>): void };
}

const page = globalThis as { google?: { maps?: Library } };
let loading: Promise<Library> | undefined;

/** The library can only be loaded once, so the first key counts. The key must not get into an error's text. */
const load = (key: string) =>
  (loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = mapsAddress('js', { key, language: currentLanguage(), libraries: 'places' });
    script.onload = script.onerror = () => {
      if (page.google?.maps) return resolve(page.google.maps);
      script.remove();
      loading = undefined; // the next search tries again
      reject(new Error('The library for maps could not be loaded'));
    };
    document.head.append(script);
  }));

/** The longest wait for the library, and for its answer, in milliseconds. */
const longestWait = 15_000;

async function ask<Answer>(key: string, send: (library: Library, callback: Callback<Answer>) => void) {
  const library = await timeLimit(longestWait, load(key));
  const answer = new Promise<Answer[]>((resolve, reject) =>
    send(library, (answers, status) =>
      ['OK', 'ZERO_RESULTS'].includes(status) ? resolve(answers ?? []) : reject(new Error(status)),
    ),
  );
  return timeLimit(longestWait, answer);
}

/**
 * Google's library for web pages. The web services refuse place searches from a browser, and keys that are limited to
 * a website.
 */
export const mapService: MapService = {
  findPlaces: (key, input) =>
    ask(key, ({ places }, callback) =>
      new places.AutocompleteService().getPlacePredictions(
        { input, types: ['address'], componentRestrictions: { country: 'br' } },
        callback,
      ),
    ),

  async geocode(key, place) {
    const matches = await ask<Match>(key, ({ Geocoder }, callback) =>
      new Geocoder().geocode(place, callback),
    );
    return matches.map((match) => ({ ...match, geometry: { location: match.geometry.location.toJSON() } }));
  },
};
