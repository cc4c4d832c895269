/*
 * Shows two list items, one for delivery at home and one for pick-up in a store, and leaves the
 * work of a press to useDeliveryType. The screen keeps no state of its own.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { RoundedIcon } from '~/components/kit/RoundedIcon/RoundedIcon';
import { Screen } from '~/components/frame/Screen/Screen';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { useDeliveryType } from './useDeliveryType';

/**
 * Both icons are components outside DeliveryType, so they stay the same type from one render to
 * the next. Made inside it, they would be new types each time, and React would unmount and mount
 * them again.
 */
const House = () => <RoundedIcon name="house" />;
const Store = () => <RoundedIcon name="store" />;

/** Asks whether orders are delivered, or picked up in a store. */
export function DeliveryType() {
  const { back } = useNavigator();
  const { onDeliveryPress, onPickupPress } = useDeliveryType();
  useGoBack(back, { backButtonColor: 'black' });
  // The titles and subtitles are handed on as translation keys, whereas the test ids are
  // translated here before they are passed.
  return (
    <Screen title="screen.delivery_type.title" backgroundColor="white" bgStatusBar="white">
      <ListItem
        PrefixComponent={House}
        title="screen.delivery_type.at_home_title"
        subtitle="screen.delivery_type.at_home_subtitle"
        testID={translate('accessibility.screen.delivery_type.at_home')}
        onPress={onDeliveryPress}
      />
      <ListItem
        mt="t5"
        PrefixComponent={Store}
        title="screen.delivery_type.in_store_title"
        subtitle="screen.delivery_type.in_store_subtitle"
        testID={translate('accessibility.screen.delivery_type.at_store')}
        onPress={onPickupPress}
      />
    </Screen>
  );
}
