/*
 * Shows the customer's numbers for a raffle as small tiles, with their total, the date and the
 * limit per person. The numbers come in `luckyNumbers`, which has its own loading and failure
 * state apart from the raffle's. Tile widths follow the system font size, and the count of tiles
 * in a row is worked out from the window's width. An empty list gets a message instead of the
 * total and date, while the limit shows in both cases.
 */
import { useWindowDimensions, View } from 'react-native';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { LuckyTickets } from '~/resources/illustrations/LuckyTickets';
import { makeStyles } from '~/theme/ThemeContext';
import { fontSizes, space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import type { RafflePageProps } from './DetailsScreen';

const texts = textsIn('screen.raffle.coupons');

/** The customer's lucky numbers. */
export function RaffleCoupons({ raffle, luckyNumbers }: RafflePageProps) {
  const styles = useStyles();
  const { list, isLoading, hasFailed, onTryAgain } = luckyNumbers;
  const screen = useWindowDimensions();
  // Tiles widen with the system font: at a scale of 1.2 a tile is 105 * 1.2 = 126 wide.
  const width = tileWidth * screen.fontScale;
  // A tile with its margins, where `space.t2` stands for `space.t1` on both sides. If `room` is
  // 113 and 350 points are left between the sides, floor(350 / 113) gives 3 in a row; 200 points
  // give 1. Wide windows stop at 3, and a window narrower than one tile still gets 1, so the block
  // never has zero width.
  const room = width + space.t2;
  // the rows are centred as one block, so that a shorter last row begins at the left
  const inRow = Math.max(1, Math.min(3, Math.floor((screen.width - 2 * sides) / room)));
  // These returns come after the hooks, whose order must not change, and before the list is read.
  // An empty list below therefore means that there are no numbers, not that they are still on
  // their way.
  if (isLoading) return <Spinner style={styles.loading} />;
  if (hasFailed) return <TryAgain onPress={onTryAgain} />;
  // The date is that of the first number in the list. With no numbers the optional chaining passes
  // undefined on.
  const date = dateHelper.formatInstant(list[0]?.created_at);
  return (
    <View style={styles.page}>
      <LuckyTickets aria-hidden />
      <Text role="heading" fontSize="lg" fontWeight="700">
        {texts('title')}
      </Text>
      {list.length > 0 && (
        <>
          <Text fontSize="md" textAlign="center" mt="t1" i18nProps={{ totalCoupons: list.length }}>
            {texts('total_coupons')}
          </Text>
          {date ? (
            <Text fontSize="xs" color="gray.600" i18nProps={{ date }}>
              {texts('last_update')}
            </Text>
          ) : null}
        </>
      )}
      {raffle.max_numbers_per_person ? (
        <Text textAlign="center" mt="t3" i18nProps={{ limit: raffle.max_numbers_per_person }}>
          {texts('limit_coupons')}
        </Text>
      ) : null}
      {list.length === 0 && (
        <NegativeScreen
          iconProps={{ icon: 'clover', size: '8xl' }}
          title={texts('empty_list.title')}
          subtitle={texts('empty_list.subtitle')}
        />
      )}
      <View style={[styles.numbers, { maxWidth: inRow * room }]}>
        {list.map(({ number }, index) => (
          <View key={index} style={[styles.number, { width }]}>
            <View style={[styles.sign, { width: signWidth * screen.fontScale }]}>
              <Text raw fontWeight="700" color="client.primary.color">
                Nº
              </Text>
            </View>
            <Text raw flex={1} textAlign="center" letterSpacing={0.3} style={{ fontSize: sizeOf(number) }}>
              {number}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Used for the page's padding and for the count of tiles in a row; both must use the same value,
 * or the rows would be counted for a width that the page does not have.
 */
const sides = space['t5/2'];
const tileWidth = 105;
/**
 * The sign's part of the tile. The rest, less `space.t1`, is left for the number: 105 - 28 = 77.
 * If `space.t1` is 4, ten digits get 73 / 6.5, about 11.2, while four digits would get about 28
 * and are held at `fontSizes.sm`.
 */
const signWidth = 28;

/** Long numbers are smaller, so that they fit in one line. A digit is about two thirds as wide as it is high. */
const sizeOf = (number: string) =>
  Math.min(fontSizes.sm, (tileWidth - signWidth - space.t1) / (number.length * 0.65));

/**
 * Clipping in `number` keeps the sign's coloured background inside the rounded corners, and
 * `stretch` makes that background as tall as the tile.
 */
const useStyles = makeStyles(({ colors: { client } }) => ({
  loading: { marginTop: space.t20 },
  page: { alignItems: 'center', paddingVertical: space.t4, paddingHorizontal: sides },
  numbers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: space.t5,
  },
  number: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 42,
    margin: space.t1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: client.primary.backgroundColor,
    borderRadius: 4,
  },
  sign: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: client.primary.backgroundColor,
  },
}));
