/*
 * Draws one address as a row with an icon, the address line and its type. The selection is worked
 * out from the props and not kept here, so the parent must pass a new `currentAddressId` or new
 * data to move the mark. The `type` prop decides where the mark stands, whether the row is a radio
 * button, and whether a second button for more actions follows.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '~/i18n/translate';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { space } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';

export interface AddressItemProps {
  data: ConsumerAddress;
  /** "list" manages addresses, "bottomSheet" chooses one, and "icon" only shows it. */
  type: 'list' | 'bottomSheet' | 'icon';
  /** The id of the selected address. Without it, the main address is selected. */
  currentAddressId?: string | null;
  onPress?: (address: ConsumerAddress) => void;
  /**
   * Called just from the "list" layout, the one that draws the button.
   */
  onPressMoreButton?: (address: ConsumerAddress) => void;
}

/**
 * A missing type falls back to `OTHER`, and so does a type that has no entry here.
 */
const icons = { HOME: 'house', WORK: 'briefcase', OTHER: 'cube' } as const;

export function AddressItem({ data, type, currentAddressId, onPress, onPressMoreButton }: AddressItemProps) {
  // An empty id counts as no id, so `main` decides then too. Once an id is given, `main` is
  // ignored, which keeps two rows from being marked.
  const isSelected = currentAddressId ? currentAddressId === data.id : data.main;
  const mark = isSelected ? (
    <AwesomeIcon icon="circle-dot" type="regular" size="2xl" />
  ) : (
    <AwesomeIcon icon="circle" type="regular" size="2xl" />
  );
  // Missing parts leave no stray commas: "Rua A", no number and "Centro" give "Rua A, Centro".
  const place = [data.street, data.number, data.neighborhood].filter(Boolean).join(', ');
  // An "icon" row offers no choice, so it isn't announced as a radio button.
  const choice =
    type === 'icon'
      ? {}
      : ({ role: 'radio', 'aria-checked': isSelected, actsAtOnce: true, needsLook: true } as const);
  // The button for more actions is a sibling of the touchable, not its child, so pressing it
  // doesn't also choose the address. Without `onPress` the touchable is disabled, but that button
  // still works.
  return (
    <View style={styles.row}>
      <Touchable
        {...choice}
        accessibilityLabel={null}
        testID={translate('accessibility.component.address_item.address_item_list_item', { id: data.id })}
        disabled={!onPress}
        onPress={() => onPress?.(data)}
        style={styles.address}
      >
        {type === 'list' && mark}
        <View style={styles.icon}>
          <AwesomeIcon icon={icons[data.type ?? 'OTHER'] ?? icons.OTHER} size="xl" color="gray.600" />
        </View>
        <View style={styles.texts}>
          <Text raw fontSize="md" fontWeight="600">
            {place}
          </Text>
          <Text color="gray.600">{data.type && `screen.address.${data.type.toLowerCase()}`}</Text>
        </View>
        {type === 'bottomSheet' && mark}
      </Touchable>
      {type === 'list' && (
        <IconButton
          iconName="ellipsis"
          iconColor="gray.600"
          accessibilityLabel={`${translate('accessibility.component.address_item.more_icon_button')}: ${place}`}
          testID="accessibility.component.address_item.more_icon_button"
          onPress={() => onPressMoreButton?.(data)}
        />
      )}
    </View>
  );
}

/**
 * The icon's fixed width makes the texts of all rows start at the same place, however wide each
 * icon is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.t4 },
  address: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space['t5/2'],
    minHeight: 64,
    paddingVertical: space.t2,
  },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1 },
});
