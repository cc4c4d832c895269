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

interface Question {
  address: string;
  start: Position;
  goOn: () => void;
}

/** What the gateway is told of an address that nobody has found on a map: by the storefront nothing. */
const unknownPoint = channel === 'app' ? { lat: 0, lng: 0 } : undefined;

/** Told when the map services fail, or don't know the address. */
export const placeFailure = channel === 'app' ? 'errors.invalid_form' : 'errors.unexpected';

/** Where a new customer lives. A retailer who goes by the map has the customer put a pin on their door. */
export function useAddressStep() {
  const { company } = useApp();
  const geocoding = useInjection(Service.Geocoding);
  const form = useAddressForm({ currentAddress: useConsumer().addressData });
  const [question, setQuestion] = useState<Question>();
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

    /** Fails when the map services don't know the address. */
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
