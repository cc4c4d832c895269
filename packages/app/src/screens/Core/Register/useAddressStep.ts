import { useState } from 'react';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { formatAddress } from '~/components/address/AddressForm/geocodingText';
import { useAddressForm } from '~/components/address/AddressForm/useAddressForm';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { channel } from '~/platform/channel';
import type { Position } from '~/platform/position';
import { Service, useInjection } from '~/services';
import { mapsKeyOf } from '~/services/location/maps';

interface MapQuestion {
  address: string;
  start: Position;
  goOn: () => void;
}

/** The coordinates to send for an address without a known place. The storefront sends none. */
const unknownPoint = channel === 'app' ? { lat: 0, lng: 0 } : undefined;

/** The message for when the map services fail or don't know the address. */
export const placeFailure = channel === 'app' ? 'errors.invalid_form' : 'errors.unexpected';

/** The new customer's address. Some retailers also ask the customer to confirm its place on a map. */
export function useAddressStep() {
  const { company } = useApp();
  const geocoding = useInjection(Service.Geocoding);
  const form = useAddressForm({
    currentAddress: useConsumer().addressData,
    beginsAddress: channel === 'web',
    tellsUnknown: channel === 'web',
  });
  const [question, setQuestion] = useState<MapQuestion>();
  const [isMapOpen, setMapOpen] = useState(false);
  const [confirmed, setConfirmed] = useState<{ address: string; point: Position }>();

  const confirmedPoint = (address: AddressFormValues) =>
    confirmed?.address === formatAddress(address) ? confirmed.point : undefined;

  return {
    form,
    isMapOpen,
    mapStart: question?.start,
    closeMap: () => setMapOpen(false),

    onConfirmPoint(point: Position) {
      setMapOpen(false);
      if (!question) return;
      setConfirmed({ address: question.address, point });
      question.goOn();
    },

    pointOf: (address: AddressFormValues) => confirmedPoint(address) ?? address.coordinates ?? unknownPoint,

    /** Throws when the map services fail or don't know the address. */
    async confirmPlace(values: AddressFormValues, isAwaited: () => boolean, goOn: () => void) {
      if (!form.revalidateCoords || confirmedPoint(values)) return goOn();
      const address = formatAddress(values);
      const start = await geocoding.getLocation(address, mapsKeyOf(company));
      if (!isAwaited()) return;
      setQuestion({ address, start, goOn });
      setMapOpen(true);
    },
  };
}
