import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { Text, type TextProps } from '~/components/kit/Text/Text';
import { LinkTexts } from '~/components/kit/Touchable/LinkTexts';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { AddToListButton } from '~/components/lists/AddToListButton';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { useIsCramped } from '~/hooks/useIsCramped';
import { amountWidth } from '~/theme/amountWidth';
import { useTheme } from '~/theme/ThemeContext';
import { fontSizes, radius, space } from '~/theme/tokens';
import { ActivateButton } from '../ActivateButton/ActivateButton';
import { ColoredDescriptionBox, DiscountMark, EarlierPrice, QuantityLimit } from '../Marks';
import { OfferPicture } from '../OfferPicture';
import { OfferProvider, useOffer } from '../OfferProvider';
import { styles } from './styles';

export interface OfferProps {
  item: AppSale;
  /** An exclusive offer has its picture beside the texts. An activated one has a button to activate it. */
  type: 'exclusive' | 'activated' | 'general';
  onPress: (offer: AppSale) => void;
  /** Lets customers put the product on a shopping list, in apps without a shop. */
  showAddToListButton?: boolean;
}

/** The card of a club offer in lists and carousels. */
export const Offer = memo(function Offer({ item, type, onPress, showAddToListButton }: OfferProps) {
  const isExclusive = type === 'exclusive';
  return (
    <OfferProvider item={item}>
      <Touchable
        role="link"
        holdsButtons
        hitSlop={0}
        accessibilityLabel={null}
        testID={`offer_${item.id}`}
        onPress={() => onPress(item)}
        style={[styles.card, isExclusive && styles.exclusive]}
      >
        {isExclusive ? <ExclusiveOffer /> : <GeneralOffer />}
        {type === 'activated' && <ActivateButton standsIn="card" />}
        {showAddToListButton && !isExclusive && (
          <View style={styles.addToList}>
            <AddToListButton productName={item.name} />
          </View>
        )}
      </Touchable>
    </OfferProvider>
  );
});

/** Whether a price from R$ 1.000 on needs smaller figures, because the window is narrow for the size of its text. */
function useIsLongPrice(leastWidth: number) {
  const { price } = useOffer().facts;
  return useIsCramped(leastWidth) && Number(price?.length) > 'R$ 999,90'.length;
}

function GeneralOffer() {
  const { item, facts } = useOffer();
  const band = useTheme().components.productCards;
  const size = useIsLongPrice(360) ? 'md' : 'xl';
  return (
    <>
      <LinkTexts>
        <Container {...band} px="t1" py="t1" borderRadius={radius.full}>
          <Text raw {...band} fontSize="xs" fontWeight="600" textAlign="center">
            {facts.header}
          </Text>
        </Container>
        <View style={styles.picture}>
          <OfferPicture height={100} />
          <QuantityLimit />
        </View>
        {facts.price && (
          <Text raw fontSize={size} fontWeight="700" letterSpacing={-0.3}>
            {facts.price}
          </Text>
        )}
        {facts.earlierPrice && (
          <View style={styles.earlier}>
            <DiscountMark />
            <EarlierPrice />
          </View>
        )}
        <ColoredDescriptionBox />
        {item.type !== 'combo' && <Name fontWeight="500" mt="t3/2" />}
      </LinkTexts>
      <FinePrint />
    </>
  );
}

function ExclusiveOffer() {
  const { item, facts } = useOffer();
  const size = useIsLongPrice(390) ? '2xl' : '3xl';
  // where half of the card is too narrow for the price, the picture gives way
  const priceWidth = amountWidth(facts.price ?? '', fontSizes[size], -0.8) * useWindowDimensions().fontScale;
  return (
    <>
      <View style={[styles.rest, styles.picture]}>
        <OfferPicture height={112} />
        <DiscountMark fontSize="sm" px="t5/2" py="t1/2" position="absolute" top={0} right={0} />
        <QuantityLimit />
      </View>
      <View style={[styles.half, { minWidth: priceWidth + space['t3/2'] }]}>
        <LinkTexts>
          {item.type !== 'combo' && <Name fontSize="lg" fontWeight="600" />}
          {facts.price && (
            <Text raw fontSize={size} fontWeight="700" letterSpacing={-0.8} mt="t2">
              {facts.price}
            </Text>
          )}
          {facts.earlierPrice && <EarlierPrice />}
          <ColoredDescriptionBox />
        </LinkTexts>
        <FinePrint />
      </View>
    </>
  );
}

function Name(props: Omit<TextProps, 'children'>) {
  const { item, facts } = useOffer();
  return (
    <>
      <Text raw capitalize numberOfLines={3} {...props}>
        {item.name.trim()}
      </Text>
      {facts.measure && (
        <Text raw fontSize="xs" color="gray.600">
          {facts.measure}
        </Text>
      )}
    </>
  );
}

/** The price per litre or kilogram and the offer's last day, at the foot of the card in line with those beside it. */
function FinePrint() {
  const { unitPrice, lastDay } = useOffer().facts;
  return (
    <View style={styles.finePrint}>
      {unitPrice && (
        <Text raw color="gray.600" style={styles.small}>
          {unitPrice}
        </Text>
      )}
      {lastDay && (
        <Text i18nProps={{ date: lastDay }} color="gray.600" style={styles.small}>
          component.club.offer.validate_date
        </Text>
      )}
    </View>
  );
}
