/*
 * Renders a round icon button and the sheet that it opens, which share one `isOpen` state. A press
 * goes through `useLoggedinAction`, whose callback sets the state, and the sheet's `onClose`
 * resets it. The sheet stays mounted while closed but skips its query until it opens, so a page
 * full of these buttons doesn't load the lists for each one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { hasShop } from '~/contexts/app/appType';
import { useApp } from '~/contexts/app/AppProvider';
import { Icons } from '~/resources/icons/Icons';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { ClubShoppingListBottomSheet } from './ListChooser/ClubShoppingListBottomSheet';

const List = Icons.add_to_list;

/**
 * Puts the product of a club offer on a shopping list. Apps with a shop don't show it: their lists hold the shop's own
 * products.
 */
export function AddToListButton({ productName }: { productName: string }) {
  const [isOpen, setOpen] = useState(false);
  const open = useLoggedinAction(() => setOpen(true), true);
  const { composeClientColors } = useColorScheme();
  const colors = composeClientColors(useTheme().components.productCards);
  // This return stands below the hooks, because React needs the same hooks in the same order on
  // every render.
  if (hasShop(useApp().configuration)) return null;
  return (
    <>
      <Touchable
        accessibilityLabel={`${textOf('screen.shopping_lists.add_to_list')}: ${productName}`}
        onPress={open}
        style={[styles.button, { backgroundColor: colors?.backgroundColor }]}
      >
        <List size={16} color={colors?.color} aria-hidden />
      </Touchable>
      <ClubShoppingListBottomSheet productName={productName} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: radius.full,
  },
});
