/*
 * Draws a picture card with an overlay that holds the price and an add button. The picture fills
 * the card as a link, and the overlay lies above it, so its pointer events decide which of the two
 * gets a press. `useIsInMiddle` measures or watches the empty view at the card's top and says
 * whether the overlay shows, while `useAddCombo` supplies the button's handler and loading state.
 * The overlay stays mounted while hidden, which lets its opacity fade in both directions.
 */
import { StyleSheet, View } from 'react-native';
import type { ActionLink } from '~/contexts/actionLink/actionTarget';
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import type { Products } from '~/contexts/cart/fillCart';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import { duration, radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { Button } from '~/components/kit/Button/Button';
import { Image } from '~/components/kit/Image/Image';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { cardHeight } from '../ProductList/ProductCardShimmer';
import { useAddCombo } from './useAddCombo';
import { useIsInMiddle } from './useIsInMiddle';

/**
 * Each field may be missing. Without `image` the card draws nothing, and without `action` the
 * picture's link is disabled. `comboItems` is handed on to `useAddCombo`, which replaces a missing
 * list with an empty one.
 */
export interface FeaturedCombo {
  image?: string | null;
  name?: string | null;
  aggregatePrice?: number | string | null;
  comboItems?: Products | null;
  action?: ActionLink | null;
}

const spoken = textsIn('accessibility.component.products_carousel.featured_combo_item');

/** The first card of a combo's carousel. A press on the picture opens the combo, the button puts it into the cart. */
export function FeaturedComboItem({ combo }: { combo: FeaturedCombo }) {
  const { image, action, aggregatePrice } = combo;
  // The same id goes into the request that adds the combo and into both test ids.
  const comboId = action?.comboId ?? '';
  // Fills the combo's name into the spoken label, as in "Detalhes do combo Cesta do café".
  const parameters = { combo_name: combo.name };
  const width = useBreakpointValue({ base: 210, sm: 240, md: 280 });
  const openAction = useActionLink();
  const addressOf = useActionAddress();
  // `edge` has to stay on the zero-height view at the top of the card. On the card itself, the
  // browser's observer would report the whole card's area and not its top edge, so the overlay
  // would show over a different stretch of the page.
  const { edge, isInMiddle } = useIsInMiddle();
  // With reduced motion the fade lasts 0 ms, so the overlay switches at once.
  const isStill = useReducedMotion();
  // The second argument is a text key, not a finished text. It is passed on as the message for a
  // successful addition.
  const { addCombo, isAdding } = useAddCombo(
    comboId,
    'component.products_carousel.featured_combo_item.added_to_cart',
    combo.comboItems,
  );

  // This return has to stay below the hooks. React needs the same hooks in the same order at each
  // render, and a combo's image may come or go between two renders.
  if (!image) return null;
  return (
    <View style={[styles.card, { width }]}>
      <View ref={edge} collapsable={false} />
      <Touchable
        role="link"
        {...addressOf(action)}
        accessibilityLabel={translate(spoken('combo_details'), parameters)}
        testID={`featuredComboItemDetailsCard_${comboId}`}
        hitSlop={0}
        disabled={!action}
        onPress={() => openAction(action)}
        style={StyleSheet.absoluteFill}
      >
        <Image
          source={{ uri: image }}
          width="100%"
          height="100%"
          bg="gray.100"
          fallback={<ImageNotFound size={100} withLabel={false} />}
        />
      </Touchable>
      {/* Price and button show only in the middle of the window. While they are hidden, a press opens the combo. */}
      <MovingView
        style={[
          styles.overlay,
          {
            pointerEvents: isInMiddle ? 'box-none' : 'none',
            opacity: isInMiddle ? 1 : 0,
            transitionProperty: 'opacity',
            transitionDuration: `${isStill ? 0 : duration.open}ms`,
          },
        ]}
      >
        <View style={styles.price}>
          <Text raw fontSize="lg" fontWeight="700" color="white" textAlign="center">
            {currency(aggregatePrice)}
          </Text>
        </View>
        <Button
          size="sm"
          width="100%"
          about={combo.name}
          testID={`featuredComboItemAddToCartButton_${comboId}`}
          loading={isAdding}
          onPress={addCombo}
        >
          component.products_carousel.featured_combo_item.add_to_cart
        </Button>
      </MovingView>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the picture and the overlay to the card's rounded corners. The price
 * ignores pointer events, so with the overlay's `box-none` a press on the price reaches the
 * picture and opens the combo.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minHeight: cardHeight, borderRadius: radius.control, overflow: 'hidden' },
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space['t5/2'],
    padding: space.t4,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  price: {
    paddingVertical: 5,
    paddingHorizontal: space['t7/2'],
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: radius.full,
    pointerEvents: 'none',
  },
});
