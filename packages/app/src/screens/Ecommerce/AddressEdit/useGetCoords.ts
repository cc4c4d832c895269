/*
 * Asks the gateway for the coordinates of a typed address and opens the map with them. The result
 * isn't returned: it reaches the screen as the state `coordinates` and `showMap`, and the caller
 * goes on when the customer confirms.
 */
import { useState } from 'react';
import { pointValues, type AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { useGeoCodeMutation } from '~/graphql/addresses/appGeocode';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';
import type { Position } from '~/platform/position';
import { mapsKeyOf } from '~/services/location/maps';

/** Looks up the position of an address, and shows it on the map for the customer to confirm. */
export function useGetCoords() {
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const navigation = useNavigation();
  const [geocode] = useGeoCodeMutation({ fetchPolicy: 'no-cache' });
  const [coordinates, setCoordinates] = useState<Position>();
  const [showMap, setShowMap] = useState(false);

  async function find({
    street,
    number,
    neighborhood,
    cityName,
    federativeUnit,
    postalCode,
  }: AddressFormValues) {
    const { data } = await geocode({
      variables: {
        appGeocodeInput: {
          address: {
            street,
            number,
            neighborhood,
            city: cityName,
            state: federativeUnit,
            country: 'Brasil',
            postalCode,
          },
          options: {
            providers: ['GoogleMapsProvider', 'HereMapsProvider'],
            secretKeys: { googleKey: mapsKeyOf(company) },
          },
        },
      },
    });
    const { lat, lng } = data?.appGeocode?.address ?? {};
    // An answer without an address makes both numbers NaN, so pointValues gets no usable point.
    return pointValues({ lat: Number(lat), lng: Number(lng) }).coordinates;
  }

  return {
    showMap,
    coordinates,
    onChangeShowMap: setShowMap,

    async getLocation(values: AddressFormValues) {
      // A failed request is logged and becomes undefined, so the customer gets the same message as
      // for an address that wasn't found.
      const found = await find(values).catch(console.warn);
      // The customer may have left during the request; neither a map nor a message should then
      // appear over another screen.
      if (!navigation.isFocused()) return;
      if (!found) return showSnackbar(translate('screen.address_form.not_found'), 'danger');
      // The position is set along with the opening, so the map doesn't open with that of an
      // earlier address.
      setCoordinates(found);
      setShowMap(true);
    },
  };
}
