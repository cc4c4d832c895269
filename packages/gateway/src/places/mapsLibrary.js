// Imitates the part of Google's maps library for web pages that the app uses. The gateway serves it to browsers.
{
  const { origin, searchParams } = new URL(document.currentScript.src);
  const hasKey = Boolean(searchParams.get('key'));

  async function ask(service, query) {
    if (!hasKey) return { status: 'REQUEST_DENIED' };
    const answer = await fetch(`${origin}/maps/api/${service}/json?${new URLSearchParams(query)}`);
    return answer.ok ? answer.json() : { status: 'UNKNOWN_ERROR' };
  }

  /** The library's positions have functions in place of numbers. */
  const positionAt = ({ lat, lng }) => ({ lat: () => lat, lng: () => lng, toJSON: () => ({ lat, lng }) });

  class Geocoder {
    async geocode({ address, location }, callback) {
      const query = location ? { latlng: `${location.lat},${location.lng}` } : { address };
      const { status, results } = await ask('geocode', query);
      const matches = results?.map((one) => ({
        ...one,
        geometry: { ...one.geometry, location: positionAt(one.geometry.location) },
      }));
      callback(matches ?? null, status);
    }
  }

  class AutocompleteService {
    async getPlacePredictions({ input }, callback) {
      const { status, predictions } = await ask('place/autocomplete', { input });
      callback(predictions ?? null, status);
    }
  }

  window.google = { maps: { Geocoder, places: { AutocompleteService } } };
}
