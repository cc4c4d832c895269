/*
 * Turns an address, or the placeholder if there is none, into the lines and the spoken label of a
 * `PlaceButton`. The label is built from the same values as the visible lines, so a change to one
 * usually concerns the other.
 */
import type { DeliveryAddress } from '~/client/localState';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text, textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { PlaceButton } from './PlaceButton';

interface AddressButtonProps {
  onPress: () => void;
  address?: DeliveryAddress | null;
  subtitle?: string;
  /** Shown while there is no address. */
  placeholder: string;
}

const spoken = textsIn('accessibility.component.address_button');

/** Shows the chosen address; a press lets the customer change it. */
export function AddressButton({ onPress, address, subtitle, placeholder }: AddressButtonProps) {
  // Empty parts are left out: "Rua A" and "12" give "Rua A, 12", but without a number just "Rua
  // A", with no comma left over.
  const street = address && [address.street, address.number].filter(Boolean).join(', ');
  // A missing neighborhood may stay in this list, since the label filters out empty parts when it
  // joins them.
  const shown = address ? [street, address.neighborhood] : [textOf(placeholder)];
  return (
    <PlaceButton
      icon={<AwesomeIcon icon="location-dot" size="xl" />}
      subtitle={subtitle}
      accessibilityLabel={[textOf(spoken('button')), ...shown].filter(Boolean).join(', ')}
      testID={spoken('button')}
      onPress={onPress}
    >
      {address ? (
        <>
          <Text
            raw
            fontSize="md"
            fontWeight="600"
            numberOfLines={1}
            testID={spoken('street_and_address_number')}
          >
            {street}
          </Text>
          <Text raw color="gray.600" numberOfLines={1} testID={spoken('neighborhood')}>
            {address.neighborhood}
          </Text>
        </>
      ) : (
        <Text fontSize="md" fontWeight="600">
          {placeholder}
        </Text>
      )}
    </PlaceButton>
  );
}
