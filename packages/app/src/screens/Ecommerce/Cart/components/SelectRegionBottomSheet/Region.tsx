/*
 * Draws one delivery region as a radio button and derives the region's type from the answer to
 * saving the delivery type. It keeps no state of its own: the parent says whether it is chosen and
 * handles the press.
 */
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { SavedDeliveryType } from '~/rules/product';
import { radius } from '~/theme/tokens';
import { currency } from '~/utils/currency';

/**
 * The null cases of the answer, its list and the list's entries are stripped here, so the
 * components can use a region without checking for them. A changed field in the operation's type
 * shows up here at compile time.
 */
type Answer = NonNullable<SavedDeliveryType['saveCartDeliveryType']>;
export type DeliveryRegion = NonNullable<NonNullable<Answer['availableRegions']>[number]>;

type RegionProps = { region: DeliveryRegion; isChosen: boolean; onPress: () => void };

/** A delivery region to choose. If the cart doesn't reach its minimum, the region shows that and is disabled. */
export const Region = ({ region: { name, isValid, minimumAmount }, isChosen, onPress }: RegionProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    accessibilityLabel={null}
    disabled={!isValid}
    onPress={onPress}
    hitSlop={0}
    minHeight={56}
    justifyContent="center"
    px="t4"
    py="t3"
    mb="t2"
    borderWidth={1}
    borderRadius={radius.control}
    borderColor={isChosen ? 'client.secondary.backgroundColor' : 'gray.300'}
    bg={isChosen ? 'client.secondary.backgroundColor' : 'white'}
    opacity={isValid ? 1 : 0.5}
  >
    <Text raw fontSize="md" fontWeight="700" color={isChosen ? 'client.secondary.color' : undefined}>
      {name}
    </Text>
    {isValid ? null : (
      <Text color="danger.color" i18nProps={{ amount: currency(minimumAmount ?? 0) }}>
        screen.checkout.select_region.minimum_purchase_amount
      </Text>
    )}
  </Touchable>
);
