/*
 * Holds the state of the address search and decides which service answers it. Each change of the
 * text goes through useLookup to the postal code service or the place search, and the answer fills
 * places and sets fetched. A pressed result leads to the stores for a pick-up, otherwise to the
 * address form.
 */
import { useState } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useLookup } from '~/hooks/useLookup';
import { useNavigator } from '~/navigation/useNavigator';
import { Service, useInjection, type PlaceSuggestion } from '~/services';
import { masks } from '~/utils/masks';
import { parseCepResultToPlace } from './parseCepResultToPlace';

const searchDelay = 800;

export function useAddressSearch() {
  const { navigate, params = {} } = useNavigator<'address'>();
  const { company } = useApp();
  const postalCodes = useInjection(Service.PostalCode);
  const placeSearch = useInjection(Service.Places);
  const { isAsking, lookUp, cancel } = useLookup(searchDelay);
  const [searchText, setSearchText] = useState('');
  const [places, setPlaces] = useState<PlaceSuggestion[]>([]);
  const [fetched, setFetched] = useState(false);

  const { deliveryType = 'receive_at_home' } = params;
  // Route params are text, so anything but 'true', even a missing value, becomes 'false'.
  const firstTime = String(params.firstTime === 'true');
  const isPickUp = deliveryType === 'receive_in_store';
  // A pick-up searches by postal code even if the company has a place search.
  const searchesPlaces = Boolean(company?.useGooglePlaces) && !isPickUp;

  async function findPostalCode(text: string) {
    // An incomplete code such as 13101-2 gives an empty result without a request.
    return text.length < 8 ? [] : [parseCepResultToPlace(await postalCodes.getAddress(text))];
  }

  return {
    deliveryType,
    isPickUp,
    searchText,
    searchMask: searchesPlaces ? undefined : masks.cep,
    searchPlaceholder: `screen.address.search_${searchesPlaces ? '' : 'cep_'}placeholder`,
    searchLoading: isAsking,
    /** The search for the current text has ended. */
    fetched,
    places,

    onChangeSearchText(text: string) {
      setSearchText(text);
      // Hides the earlier results until the new search has ended.
      setFetched(false);
      if (!text) {
        cancel();
        setPlaces([]);
        return;
      }
      // With a place search, 13101-200 still counts as a postal code, while Iguaçu 500 is searched
      // by words.
      const isPostalCode = !searchesPlaces || /^[\d-]+$/.test(text);
      lookUp(
        () => (isPostalCode ? findPostalCode(text) : placeSearch.getPlaces(text)),
        (found) => {
          // a failed search by words keeps the earlier suggestions, but they would be wrong for another postal code
          if (found || isPostalCode) setPlaces(found ?? []);
          setFetched(true);
        },
      );
    },

    onAddressPress(place: PlaceSuggestion) {
      // The stores are searched by the typed code, so the pressed place itself isn't passed on.
      if (isPickUp) navigate('select_store', { firstTime, type: 'postalCode', postalCode: searchText });
      else navigate('address_form', { firstTime, address: JSON.stringify(place) });
    },

    onNavigateAddressForm: () => navigate('address_form', { firstTime }),
    onListStoresPress: () => navigate('select_store', { firstTime }),
  };
}
