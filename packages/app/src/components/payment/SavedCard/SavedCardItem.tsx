/*
 * Shows one saved card as a row that pays with it, beside a button that deletes it. The expiry
 * date decides whether the row can be pressed, and adds a red border and a message. The item keeps
 * no state: both presses hand the whole card to the owner, which answers through `loading` and
 * `disabled`.
 */
import type { ResultOf } from 'gql.tada';
import { useCallback } from 'react';
import { Container } from '~/components/kit/Container/Container';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Text } from '~/components/kit/Text/Text';
import type { ALL_PAYMENT_METHODS_QUERY } from '~/graphql/checkout/allPaymentMethods';
import { useToday } from '~/hooks/useToday';
import { translate } from '~/i18n/translate';
import { hasExpired } from '~/rules/paymentCard';
import { restOfRow } from '~/theme/restOfRow';
import { radius, touchSize } from '~/theme/tokens';
import { SavedCardPicture } from './SavedCardPicture';

/**
 * Taken from the query's result, so it follows the fields that the query asks for. The payment
 * methods can be null, hence `NonNullable` before the list's element is picked.
 */
export type SavedCard = NonNullable<
  ResultOf<typeof ALL_PAYMENT_METHODS_QUERY>['cartOnlinePaymentMethods']
>['savedCards'][number];

interface SavedCardItemProps {
  data: SavedCard;
  onPress: (card: SavedCard) => void;
  onDeletePress: (card: SavedCard) => void;
  /**
   * Marks the row as busy and locks the delete button, whereas `disabled` locks both.
   */
  loading?: boolean;
  disabled?: boolean;
}

/** A card from an earlier purchase. Once it has expired it can only be deleted. */
export function SavedCardItem({ data, onPress, onDeletePress, loading, disabled }: SavedCardItemProps) {
  // The delete button's spoken label adds the brand and the last four characters of the number,
  // since several cards would otherwise have the same label.
  const { id, brand, cardNumber, expirationDate, image } = data;
  // Expects the month first, then a slash and the year: `05/2026` gives 5 and 2026.
  const [month, year] = expirationDate.split('/').map(Number);
  const isExpired = hasExpired(month, year, useToday());
  // Leaves out `isExpired` on purpose of the rule above: an expired card locks its row, but its
  // delete button still works.
  const isLocked = loading || disabled;
  // `PrefixComponent` takes a component, and React remounts one whose function is new. Keeping the
  // function until `image` changes keeps the picture mounted across renders.
  const Picture = useCallback(() => <SavedCardPicture source={image} />, [image]);
  return (
    <Container>
      <Container
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="flex-end"
        pl="t3"
        py="t2"
        borderWidth={1}
        borderColor={isExpired ? 'danger.color' : 'gray.100'}
        borderRadius={radius.control}
      >
        <ListItem
          raw
          title={brand}
          subtitle={cardNumber}
          PrefixComponent={Picture}
          disabled={isExpired || disabled}
          loading={loading}
          testID={`paymentType${id}`}
          {...restOfRow(150)}
          onPress={() => onPress(data)}
        />
        <IconButton
          iconName="trash-can"
          iconType="regular"
          iconColor={isLocked ? 'gray.400' : 'gray.800'}
          accessibilityLabel={`${translate('component.button.delete')} ${brand} ${cardNumber.slice(-4)}`}
          testID={`delete${id}`}
          width={touchSize}
          height={touchSize}
          justifyContent="center"
          disabled={isLocked}
          onPress={() => onDeletePress(data)}
        />
      </Container>
      {isExpired && (
        <Text fontWeight="500" color="danger.color" mt="t3/2">
          screen.checkout.payment_method.card_expired
        </Text>
      )}
    </Container>
  );
}
