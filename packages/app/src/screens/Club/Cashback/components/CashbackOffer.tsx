/*
 * Lays out one offer as a column: picture, name, earlier price, current price, cashback and notes.
 * `offerFacts` and the other rules for club offers supply the values, and what an offer lacks is
 * mostly left out. The name and the earlier price reserve their height even so, which keeps the
 * prices of neighbouring cards level.
 */
import { View } from 'react-native';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { OfferPicture } from '~/components/offer/OfferPicture';
import { OfferProvider } from '~/components/offer/OfferProvider';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { translate } from '~/i18n/translate';
import { isDiscounted, limitLine, offerFacts } from '~/rules/clubOffer';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { formatNumber } from '~/utils/numbers';

/** "R$ 5,00", or "7,5%" */
function cashbackOf({ cashback_absolute: amount, cashback_percentage: percentage }: AppSale) {
  // An absolute amount wins if both are set. An amount of 0 counts as missing and falls through to
  // the percentage.
  if (amount) return currency(amount);
  // If the percentage is missing or 0 as well, the result is `null` and the coloured label isn't
  // rendered.
  return percentage ? `${formatNumber(percentage)}%` : null;
}

/** An offer with the cashback that it gives. */
export function CashbackOffer({ offer }: { offer: AppSale }) {
  const styles = useStyles();
  const { price, discount, lastDay } = offerFacts(offer);
  const cashback = cashbackOf(offer);
  // `filter(Boolean)` removes the limit or the last day if the offer has none. Each remaining note
  // serves as its own React key, so the texts have to differ from each other.
  const notes = [
    limitLine(offer),
    lastDay && translate('component.club.offer.legend_card', { date: lastDay }),
  ].filter(Boolean);
  // The row for the earlier price is rendered even without a discount, because its empty box holds
  // the place. The tag inside needs a discount text in addition to the reduced price.
  return (
    <>
      <View style={styles.picture}>
        <OfferProvider item={offer}>
          <OfferPicture height={112} />
        </OfferProvider>
      </View>
      <Text raw capitalize numberOfLines={2} fontSize="md" fontWeight="700" style={styles.name}>
        {offer.name}
      </Text>
      <View style={styles.earlier}>
        {isDiscounted(offer) && (
          <>
            <Text raw color="gray.600" textDecoration="line-through">
              {currency(offer.price)}
            </Text>
            {discount && (
              <Tag size="xs" variant="primary">
                {discount}
              </Tag>
            )}
          </>
        )}
      </View>
      {price && (
        <Text raw fontSize="xl" fontWeight="700">
          {price}
        </Text>
      )}
      {cashback && (
        <View style={styles.cashback}>
          <Text color="client.primary.color" i18nProps={{ value: cashback }}>
            screen.cashback_main.sales.cashback
          </Text>
        </View>
      )}
      {notes.map((note) => (
        <Text raw key={note} color="gray.600" style={styles.note}>
          {note}
        </Text>
      ))}
    </>
  );
}

/**
 * `minHeight` rather than `height` for the name and the earlier price lets them grow with larger
 * fonts instead of being cut off.
 */
const useStyles = makeStyles(({ colors }) => ({
  picture: {
    height: 150,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.gray[200],
    borderRadius: radius.control,
  },
  name: { minHeight: 44, marginTop: space['t5/2'] },
  earlier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space['t3/2'],
    minHeight: 20,
    marginTop: space.t1,
  },
  cashback: {
    alignSelf: 'flex-start',
    marginTop: space.t1,
    paddingVertical: space.t1,
    paddingHorizontal: space['t5/2'],
    borderRadius: radius.full,
    backgroundColor: colors.client.primary.backgroundColor,
  },
  note: { marginTop: space.t2, fontSize: 11, lineHeight: 14 },
}));
