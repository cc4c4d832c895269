/*
 * Marks a product that has a special price with an icon and explains the icon in a tooltip. The
 * product decides which of the two texts and icons is used, and the customer's favourite store may
 * supply its own picture for the club price. A product with neither price gets nothing.
 */
import { StyleSheet } from 'react-native';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { radius } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Image } from '~/components/kit/Image/Image';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Tooltip } from '~/components/kit/Tooltip/Tooltip';

interface SpecialProductTipProps {
  product: { name: string; wholesale?: readonly unknown[] | null; clubSale?: object | null };
  /** `sm` is for product cards; without it the icon has the size for a product's page. */
  size?: 'sm';
}

/** An icon whose tooltip says that a product has a wholesale price or a price for club members. */
export function SpecialProductTip({ product: { name, wholesale, clubSale }, size }: SpecialProductTipProps) {
  // This picture only stands for the club price; a wholesale product keeps the box icon even when
  // the store has one.
  const clubImage = useConsumer().favoriteStore?.clubOfferImage;
  const isWholesale = Boolean(wholesale?.length);
  // A null or empty wholesale list counts as no wholesale price. With both kinds of price,
  // wholesale wins.
  if (!isWholesale && !clubSale) return null;

  const text = `component.tooltip.${isWholesale ? 'wholesale' : 'sales'}_price`;
  // The product's name is added so that a screen reader can tell several of these icons apart.
  const label = `${textOf(text)}: ${name}`;
  return (
    <Tooltip.Root>
      {clubImage && !isWholesale ? (
        <Tooltip.Trigger asChild accessibilityLabel={label}>
          <Image
            source={{ uri: clubImage }}
            resizeMode="contain"
            fallback={<AwesomeIcon icon="percent" color="gray.600" size={size ?? '2xl'} />}
            style={[styles.image, styles[size ?? 'lg']]}
          />
        </Tooltip.Trigger>
      ) : (
        <Tooltip.Trigger
          iconName={isWholesale ? 'box-open' : 'percent'}
          size={size ?? 'lg'}
          accessibilityLabel={label}
        />
      )}
      <Tooltip.Content>
        <Text fontSize="xs" fontWeight="500">
          {text}
        </Text>
      </Tooltip.Content>
    </Tooltip.Root>
  );
}

/**
 * `sm` and `lg` are looked up by the `size` prop, with `lg` when it is absent.
 */
const styles = StyleSheet.create({
  image: { borderRadius: radius.full, backgroundColor: '#fff' },
  sm: { width: 32, height: 32 },
  lg: { width: 96, height: 96 },
});
