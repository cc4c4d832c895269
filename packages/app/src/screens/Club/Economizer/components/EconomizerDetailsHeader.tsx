/*
 * Heads the details of a purchase with its store, number, day and sums. It takes no purchase from
 * its parent, only the id, and finds the rest in the summary query that the list of purchases also
 * uses. Until that query has the purchase, only the title shows.
 */
import { View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Header } from '~/components/kit/Header/Header';
import { Text, type TextProps } from '~/components/kit/Text/Text';
import { useEconomizometerQuery } from '~/graphql/savings/economizometer';
import { makeStyles } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';

/** The store, the day and the totals of a purchase, which the list of purchases has loaded already. */
export function EconomizerDetailsHeader({ id }: { id: string }) {
  const styles = useStyles();
  // With `cache-first`, no request goes out if the list has already filled the cache. Opened
  // without the list, the screen requests the summary here.
  const { data } = useEconomizometerQuery({ fetchPolicy: 'cache-first' });
  // Stays undefined while the summary loads, after a failure, and for an id that isn't in the
  // list.
  const purchase = data?.economizometer?.purchases?.find((one) => one.purchase_id === id);
  const title = <Header title="screen.economizer_details.title" pt="t5" pb="t3" />;
  if (!purchase) return title;
  // `total_spend` is what was paid, with the discount already taken off. The subtotal therefore
  // adds it back: 90 paid and 10 saved give a subtotal of 100, then - 10, then a total of 90.
  const total = purchase.total_spend ?? 0;
  // Without a discount, the subtotal would only repeat the total, so both extra lines are left
  // out.
  const discount = purchase.total_discount ?? 0;
  const date = dateHelper.convert(purchase.date, undefined, 'dd/MM/yy');
  return (
    <>
      {title}
      <View style={styles.ground}>
        <View style={styles.place}>
          <View style={styles.unit}>
            <AwesomeIcon icon="bag-shopping" size="md" color="client.primary.backgroundColor" />
            <Text raw flexShrink={1} fontSize="md" fontWeight="600">
              {purchase.unit?.name}
            </Text>
          </View>
          <Text color="gray.600" i18nProps={{ id, date }}>
            screen.economizer_details.order
          </Text>
        </View>
        {discount > 0 && (
          <>
            <Line name="subtotal">{currency(total + discount)}</Line>
            <Line name="saved" bg="success.backgroundColor" color="success.color">
              {`- ${currency(discount)}`}
            </Line>
          </>
        )}
        <Line name="total" fontSize="lg" fontWeight="600">
          {currency(total)}
        </Line>
      </View>
    </>
  );
}

/**
 * `name` becomes the end of a translation key, so a new name needs its text under
 * `screen.economizer_details.labels`.
 */
type LineProps = Pick<TextProps, 'color' | 'fontSize' | 'fontWeight'> &
  Pick<ContainerProps, 'bg'> & { name: 'subtotal' | 'saved' | 'total'; children: string };

/**
 * The remaining text props go to the label and the amount alike. The row wraps, so with large text
 * the amount moves below its label instead of being cut.
 */
const Line = ({ name, bg, children, ...text }: LineProps) => (
  <Container
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="space-between"
    columnGap="t4"
    bg={bg}
    px="t4"
    py="t2"
  >
    <Text {...text}>{`screen.economizer_details.labels.${name}`}</Text>
    <Text raw {...text}>
      {children}
    </Text>
  </Container>
);

const useStyles = makeStyles(({ colors }) => ({
  ground: { paddingBottom: space.t2, marginBottom: space.t3, backgroundColor: colors.white },
  place: {
    gap: space.t1,
    paddingBottom: space.t3,
    marginHorizontal: space.t4,
    marginBottom: space.t2,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray[200],
  },
  unit: { flexDirection: 'row', alignItems: 'center', gap: space.t2 },
}));
