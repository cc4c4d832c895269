/*
 * Lists the regions that the cart screen received and saves the chosen one for the store's cart.
 * The choice lives in the sheet's content, while the regions and the open state come from the
 * screen's context. A successful save closes the sheet and opens the checkout, and a failed one
 * leaves the sheet as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { inTime } from '~/client/inTime';
import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { SheetList } from '~/components/kit/BottomSheet/lists';
import { Button } from '~/components/kit/Button/Button';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useIsShown } from '~/hooks/useIsShown';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { useCartScreen } from '../../context';
import { Region, type DeliveryRegion } from './Region';
import { useSaveCartRegionMutation } from './saveCartRegion';

/** Asks for the region where the order is delivered, then opens the checkout. */
export function SelectRegionBottomSheet() {
  const { showRegionSheet, onCloseRegionSheet } = useCartScreen();
  return (
    <BottomSheet
      open={showRegionSheet}
      onClose={onCloseRegionSheet}
      title="screen.checkout.select_region.title"
      snapPoints={['80%']}
    >
      <Regions />
    </BottomSheet>
  );
}

/** Mounted anew each time the sheet opens, so it starts without a choice. */
function Regions() {
  const { regions, onCloseRegionSheet } = useCartScreen();
  const { navigate } = useNavigator();
  const { changeCart } = useCartOperations();
  const { favoriteStore, addressData } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const { bottom } = useSafeAreaInsets();
  const [saveRegion] = useSaveCartRegionMutation();
  // Undefined means no choice. Pressing the chosen region again returns to it, which disables the
  // button.
  const [chosenId, setChosenId] = useState<string>();

  // A function and not a flag, because the answer is needed after the wait, when a value read
  // during the render would be out of date.
  const isShown = useIsShown();

  // The ids are arguments because the button checks that both exist. The address may be absent, as
  // the mutation doesn't require it.
  const [save, isSaving] = useOneAtATime(async (regionId: string, storeId: string) => {
    const variables = { storeId, regionId, addressId: addressData?.id };
    try {
      // The mutation is passed as a function, so it starts only when changeCart calls it. The
      // context from inTime goes along with the request, and a wait that lasts too long ends in
      // the catch below.
      await inTime((context) => changeCart(() => saveRegion({ variables, context })));
    } catch (error) {
      // Returning from here keeps the sheet and the choice, so the customer can press the button
      // again.
      console.warn('The region could not be saved', error);
      showSnackbar(translate('errors.unexpected'), 'danger');
      return;
    }
    if (!isShown()) return; // the customer has closed the sheet meanwhile
    onCloseRegionSheet();
    navigate('checkout');
  });

  // The larger of the two distances is used, not their sum: without an inset at the bottom,
  // space.t5 still keeps the button off the edge.
  return (
    <View style={[styles.sheet, { paddingBottom: Math.max(bottom, space.t5) }]}>
      <SheetList
        role="radiogroup"
        data={regions}
        keyExtractor={({ id }: DeliveryRegion) => id}
        renderItem={({ item }: { item: DeliveryRegion }) => (
          <Region
            region={item}
            isChosen={item.id === chosenId}
            onPress={() => setChosenId(item.id === chosenId ? undefined : item.id)}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <Button
        variant={chosenId ? 'secondary' : 'disabled'}
        disabled={!chosenId}
        loading={isSaving}
        onPress={() => chosenId && favoriteStore && void save(chosenId, favoriteStore.id)}
      >
        screen.checkout.select_region.continue
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: space.t3 },
  list: { paddingBottom: 80 },
});
