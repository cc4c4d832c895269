import { StyleSheet } from 'react-native';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text, type TextProps } from '~/components/kit/Text/Text';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { useOffer } from './OfferProvider';

type MarkProps = ContainerProps & { fontSize?: TextProps['fontSize'] };
type OwnMarkProps = Omit<MarkProps, 'children'>;

/** A label in the pale colours of the offers. Without a text it draws nothing. */
function Mark({ children, fontSize = 'xs', ...props }: MarkProps) {
  const { colorScheme } = useTheme().components.productCards;
  if (!children) return null;
  const colours = { colorScheme, schemeMode: 'light' } as const;
  return (
    <Container {...colours} alignItems="center" {...props}>
      <Text raw {...colours} fontSize={fontSize} fontWeight="600" textAlign="center">
        {children}
      </Text>
    </Container>
  );
}

/** "-25%" */
export const DiscountMark = (props: OwnMarkProps) => (
  <Mark px="t2" py={1} borderRadius={radius.full} {...props}>
    {useOffer().facts.discount}
  </Mark>
);

/** Says what the offer gives where its price doesn't, such as points or cashback. */
export const ColoredDescriptionBox = (props: OwnMarkProps) => (
  <Mark px="t3/2" py="t1" mt="t1" borderRadius={radius.control} {...props}>
    {useOffer().facts.boxText}
  </Mark>
);

/** Says how much each member may buy, over the lower edge of the picture. */
export function QuantityLimit() {
  const { limits } = useOffer().facts;
  if (!limits) return null;
  return (
    <Container style={styles.limit}>
      <Container px="t2" py="t1/2" borderRadius={radius.full} bg="gray.100">
        <Text raw numberOfLines={1} fontWeight="500" color="gray.700" style={styles.small}>
          {limits}
        </Text>
      </Container>
    </Container>
  );
}

export const EarlierPrice = ({ fontSize }: Pick<TextProps, 'fontSize'>) => (
  <Text raw fontSize={fontSize} color="gray.600" textDecoration="line-through">
    {useOffer().facts.earlierPrice}
  </Text>
);

const styles = StyleSheet.create({
  limit: { position: 'absolute', left: 0, right: 0, bottom: 4, alignItems: 'center' },
  small: { fontSize: 11, lineHeight: 16 },
});
