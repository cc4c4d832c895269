/*
 * Runs the services from the shared container against a fake `fetch` that answers by path, so
 * address building, parsing and error handling are all exercised. The container's instances and
 * the first geocoding key outlive a single test. `beforeEach` therefore resets just the answers,
 * the recorded requests and the mocks, and the key expected in the geocoding test depends on the
 * reverse lookup made before it.
 */
import * as Location from 'expo-location';
import { cacheHelper } from '~/client/cacheHelper';
import { container, Service } from '..';
import { PostalCodeError, ReverseGeocodingError } from './errors';

const unexpected = 'Um erro inesperado aconteceu, por favor tente novamente mais tarde';

const postalCode = {
  cep: '01310-100',
  logradouro: 'Avenida Paulista',
  bairro: 'Bela Vista',
  localidade: 'São Paulo',
  uf: 'SP',
  ibge: '3550308',
};
const saoPaulo = { id: '3550308', name: 'São Paulo', state: { name: 'SP', federativeUnit: 'SP' } };

/** The outside services' answers by the beginning of their paths. All other requests fail. */
let answers: Record<string, object>;
/**
 * Holds the requested addresses in order. It is emptied through its length, because the fake
 * `fetch` keeps pushing to this same array.
 */
const asked: URL[] = [];

beforeEach(() => {
  answers = {};
  asked.length = 0;
  global.fetch = jest.fn(async (address: string) => {
    const url = new URL(address);
    asked.push(url);
    // The first entry whose path is a prefix wins, so "/maps" covers both searches and geocoding.
    // Without a match the status is 500, which makes `getJson` throw.
    const body = Object.entries(answers).find(([path]) => url.pathname.startsWith(path))?.[1];
    return { ok: Boolean(body), status: body ? 200 : 500, json: async () => body };
  }) as unknown as typeof fetch;
  jest.spyOn(console, 'warn').mockImplementation();
  // `mapsKey` reads the company from the cache, so this supplies the key that the requests below
  // carry.
  jest.spyOn(cacheHelper, 'readQuery').mockReturnValue({ company: { googleApiKey: 'company key' } });
});
afterEach(() => jest.restoreAllMocks());

test('a postal code gives its address, with or without a hyphen', async () => {
  const service = container.resolve(Service.PostalCode);
  answers['/ws/01310100/json/'] = postalCode;
  const address = await service.getAddress('01310-100');
  expect(address).toMatchObject({
    id: '3550308',
    postalCode: '01310-100',
    street: 'Avenida Paulista',
    neighborhood: 'Bela Vista',
    city: saoPaulo,
    coordinates: null,
  });
  // Equal results show that the hyphen is dropped before the request, as the fake answers just the
  // path with digits alone.
  expect(await service.getAddress('01310100')).toEqual(address);

  // An undefined field takes the default in `toAddress`, so both ids become empty texts while the
  // rest stays.
  answers['/ws/01310100/json/'] = { ...postalCode, ibge: undefined };
  expect(await service.getAddress('01310-100')).toMatchObject({ id: '', city: { ...saoPaulo, id: '' } });

  // Without `cep` the answer counts as an unknown postal code; its message is the same as for
  // other failures.
  answers = { '/ws/': { erro: true } };
  await expect(service.getAddress('99999-999')).rejects.toThrow(unexpected);
  // Now the request itself fails with status 500, and that plain error must arrive wrapped.
  answers = {};
  await expect(service.getAddress('01310-100')).rejects.toBeInstanceOf(PostalCodeError);
});

describe('place search', () => {
  // This runs while the tests are being collected, before `beforeEach`. It works because the
  // service looks up `fetch` and the key when it is called, not when it is built.
  const places = container.resolve(Service.Places);
  const predict = (main_text: string, types: string[], ...terms: string[]) => ({
    types,
    terms: terms.map((value) => ({ value })),
    structured_formatting: { main_text, secondary_text: 'São Paulo - SP' },
  });

  test('predictions become addresses', async () => {
    const city = ['São Paulo', 'SP', 'Brasil'];
    // Six terms hold the number in second place. With five, the number comes from splitting the
    // title "Rua Augusta, 10". The third has no number anywhere, and as a "route" it gets no
    // neighborhood. The last has one term, so its city and state are empty and no municipality is
    // found.
    answers['/maps/api/place/autocomplete/json'] = {
      predictions: [
        predict('Rua Augusta, 10', ['street_address'], 'Rua Augusta', '10', 'Consolação', ...city),
        predict('Rua Augusta, 10', ['street_address'], 'Rua Augusta', 'Consolação', ...city),
        predict('Rua Augusta', ['route'], 'Rua Augusta', 'Consolação', ...city),
        predict('Rua Sem Fim', ['route'], 'Rua Sem Fim'),
      ],
    };
    const found = await places.getPlaces('Rua Augusta & cia');
    expect(
      found.map(({ street, number, neighborhood, city: { id } }) => [street, number, neighborhood, id]),
    ).toEqual([
      ['Rua Augusta', '10', 'Consolação', '3550308'],
      ['Rua Augusta', '10', 'Consolação', '3550308'],
      ['Rua Augusta', '', '', '3550308'],
      ['Rua Sem Fim', '', '', ''],
    ]);
    // The first two predictions describe the same address, yet they need different ids.
    expect(new Set(found.map(({ id }) => id)).size).toBe(4);
    // The "&" in the term must arrive as part of `input` instead of starting another parameter,
    // which shows that values are encoded.
    expect(Object.fromEntries(asked[0].searchParams)).toMatchObject({
      input: 'Rua Augusta & cia',
      key: 'company key',
      language: 'pt-BR',
      components: 'country:br',
    });
  });

  test('failures say what is wrong', async () => {
    await expect(places.getPlaces('Rua')).rejects.toThrow(unexpected);
    // This refusal comes with a successful status and must still fail, not pass for an empty list
    // of places.
    answers['/maps'] = { predictions: [], error_message: 'The provided key is invalid.' };
    await expect(places.getPlaces('Rua')).rejects.toThrow(unexpected);
    await expect(places.getPlaces('')).rejects.toThrow('Nenhum termo de busca foi informado');

    // Forgets the requests made above, so that the last check proves a missing key is noticed
    // before anything is sent.
    asked.length = 0;
    jest.mocked(cacheHelper.readQuery).mockReturnValue(null);
    await expect(places.getPlaces('Rua')).rejects.toThrow('Nenhuma chave do Google foi informada');
    expect(asked).toEqual([]);
  });
});

test('a position gives its address, and an address its position', async () => {
  const reverse = container.resolve(Service.ReverseGeocoding);
  const component = (type: string, long_name: string, short_name = long_name) => ({
    types: [type],
    long_name,
    short_name,
  });
  // There is no "locality", so the city's name has to come from "administrative_area_level_2". The
  // state must use the short name, "SP".
  const components = [
    component('street_number', '1500'),
    component('route', 'Avenida Paulista'),
    component('sublocality_level_1', 'Bela Vista'),
    component('administrative_area_level_2', 'São Paulo'),
    component('administrative_area_level_1', 'São Paulo', 'SP'),
  ];
  const location = { lat: -23.56, lng: -46.65 };
  const answer = (...more: object[]) => ({
    results: [{ address_components: [...components, ...more], geometry: { location } }],
  });

  // The five digits "01310" are padded to "01310000", which is the path asked for next. The result
  // keeps the padded code, not the "01310-100" of the second answer.
  answers = { '/maps': answer(component('postal_code', '01310')), '/ws/01310000': postalCode };
  expect(await reverse.getAddress(-23.5, -46.6)).toMatchObject({
    id: '3550308',
    street: 'Avenida Paulista',
    number: '1500',
    postalCode: '01310000',
    neighborhood: 'Bela Vista',
    city: saoPaulo,
    coordinates: { lat: -23.5, lng: -46.6 },
  });

  // With no postal code there is no second request and hence no municipality code, but the lookup
  // still succeeds.
  answers = { '/maps': answer() };
  expect(await reverse.getAddress(-23.5, -46.6)).toMatchObject({ postalCode: '', city: { id: '' } });

  const geocoding = container.resolve(Service.Geocoding);
  expect(await geocoding.getLocation('Avenida Paulista, 1500', 'another key')).toEqual(location);
  // The reverse lookups above already fixed the key, so "another key" is ignored.
  expect(asked.at(-1)?.searchParams.get('key')).toBe('company key');

  // An empty key is refused even though an earlier key is remembered, because `geocode` checks its
  // argument first.
  await expect(geocoding.getLocation('Avenida Paulista, 1500', '')).rejects.toBeInstanceOf(
    ReverseGeocodingError,
  );
  answers = { '/maps': { results: [] } };
  await expect(geocoding.getLocation('Rua Sem Fim', 'key')).rejects.toThrow(unexpected);
  await expect(reverse.getAddress(0, 0)).rejects.toThrow(unexpected);
});

describe('the position', () => {
  // The method is called detached from its object here, so it must not use `this`.
  const { getCurrentLocation } = container.resolve(Service.Location);
  // `known` answers the check of the present permission and `asked_` the question to the customer.
  // The returned spy is the one for the question.
  const answerPermission = (known: boolean, asked_: boolean) => {
    const permission = (granted: boolean) => async () => ({ granted }) as Location.LocationPermissionResponse;
    jest.spyOn(Location, 'getForegroundPermissionsAsync').mockImplementation(permission(known));
    return jest.spyOn(Location, 'requestForegroundPermissionsAsync').mockImplementation(permission(asked_));
  };

  test('is read without a question if it is already allowed', async () => {
    const prompt = answerPermission(true, false);
    const coords = { latitude: -23.5, longitude: -46.6 } as Location.LocationObjectCoords;
    jest.spyOn(Location, 'getLastKnownPositionAsync').mockResolvedValue(null);
    jest.spyOn(Location, 'getCurrentPositionAsync').mockResolvedValue({ coords } as Location.LocationObject);
    expect(await getCurrentLocation()).toEqual({ lat: -23.5, lng: -46.6 });
    expect(prompt).not.toHaveBeenCalled();
  });

  test('fails if the customer refuses or it takes too long', async () => {
    answerPermission(false, false);
    await expect(getCurrentLocation()).rejects.toThrow('Nosso app não tem permissão de localização');

    answerPermission(false, true);
    jest.useFakeTimers();
    // This promise never settles, so nothing but the time limit can end the wait.
    jest.spyOn(Location, 'getCurrentPositionAsync').mockReturnValue(new Promise(() => {}));
    // Both must run together: the call has to be waiting before the clock moves, and awaiting it
    // alone would hang, since the fake clock stands still.
    await Promise.all([
      expect(getCurrentLocation()).rejects.toThrow('15000'),
      jest.advanceTimersByTimeAsync(15_000),
    ]);
    jest.useRealTimers();
  });
});
