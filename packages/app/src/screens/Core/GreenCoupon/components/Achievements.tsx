/*
 * Draws the savings as four tiles above a landscape, with the total number of receipts on its
 * nearest hill. The component holds no state of its own: totals, loading and failure arrive as
 * props from the hook, and the store's name for the title comes from the session. While the first
 * answer is awaited, only the numbers are replaced by shimmers, so the labels and the layout are
 * there from the start.
 */
import { useWindowDimensions, View } from 'react-native';
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ShimmerLoader } from '~/components/kit/ShimmerLoader/ShimmerLoader';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { Landscape } from '~/resources/illustrations/Landscape';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import type { useAchievements } from '../useAchievements';

/**
 * Taken from the hook's result, so that a renamed or removed field there becomes a type error
 * here.
 */
type AchievementsProps = ReturnType<typeof useAchievements>;

/**
 * `field` names the number in the totals and `title` the text below it. `as const` keeps both as
 * literal types, without which `totals?.[field]` and `texts(title)` couldn't be checked. The order
 * here is the order on the screen.
 */
const tiles = [
  { icon: 'tree', title: 'trees', field: 'numberOfTrees' },
  { icon: 'droplet', title: 'water', field: 'litersOfWater' },
  { icon: 'cloud', title: 'co2', field: 'kilogramsOfCO2' },
  { icon: 'gas-pump', title: 'gas', field: 'litersOfOil' },
] as const;

const texts = textsIn('screen.green_coupon.achievements');

/** "12437,500": three decimals, and no separator between the thousands. */
const formatTotal = (total: unknown) => (Number(total) || 0).toFixed(3).replace('.', ',');

/** What all paperless receipts have saved so far. */
export function Achievements({ totals, isLoading, hasFailed, onTryAgain }: AchievementsProps) {
  // Only the tiles' minimum width is computed outside these styles, since it depends on the
  // customer's letter size. At a scale of 1 it is 72 + 84 = 156, at a scale of 2 it is 72 + 168 =
  // 240. Two tiles of 240 no longer fit beside each other on a narrow phone, so they wrap into one
  // column.
  const styles = useStyles();
  // The store's name goes before the unit's. With neither, the title gets an undefined name.
  const { favoriteStore, favoriteUnit } = useConsumer();
  // room for an icon and the longest number in one line
  const minWidth = 72 + 84 * useWindowDimensions().fontScale;
  // Must stay below the hooks, which have to run in the same order at every render. A failure
  // counts only while there are no totals, so a failed reload leaves the earlier numbers on the
  // screen.
  if (hasFailed) return <TryAgain onPress={onTryAgain} />;
  return (
    <View style={styles.land}>
      <Text
        role="heading"
        fontSize="md"
        fontWeight="600"
        color="client.primaryLight.color"
        textAlign="center"
        px="t6"
        i18nProps={{ store: favoriteStore?.name ?? favoriteUnit?.name }}
      >
        {texts('title')}
      </Text>
      <View style={styles.tiles}>
        {tiles.map(({ icon, title, field }) => (
          <View key={field} style={[styles.tile, { minWidth }]}>
            <Disc icon={icon} />
            <View style={styles.texts}>
              <ShimmerLoader visible={!isLoading} width={80} height={22}>
                <Text raw fontSize="lg" fontWeight="700" letterSpacing={-0.3}>
                  {formatTotal(totals?.[field])}
                </Text>
              </ShimmerLoader>
              <Text fontSize="xs">{texts(title)}</Text>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.hill}>
        <View style={styles.ground} />
        <Landscape />
        <View style={styles.total}>
          <Disc icon="receipt" />
          <View style={styles.count}>
            <ShimmerLoader visible={!isLoading} width={80} height={28}>
              <Text raw fontSize="2xl" fontWeight="700" color="client.primary.color">
                {totals?.numberOfGreenReceipts ?? 0}
              </Text>
            </ShimmerLoader>
            <Text color="client.primary.color">{texts('total')}</Text>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The round icon of the tiles and of the total. It reads the styles itself, so callers pass
 * nothing but the icon.
 */
function Disc({ icon }: { icon: IconName }) {
  const styles = useStyles();
  return (
    <View style={styles.disc}>
      <AwesomeIcon icon={icon} size={22} color="client.secondary.color" />
    </View>
  );
}

/**
 * Two bases of 45% leave room for the gap, while a third tile would make 135% and wraps.
 * `flexGrow` then fills the row. In `hill`, a height of 148 leaves `ground` a single point below
 * its top of 147. If large letters stretch the hill to 200, `ground` colors the remaining 53. It
 * is drawn before the landscape and so lies behind it.
 */
const useStyles = makeStyles(({ colors: { client, white } }) => ({
  land: { paddingTop: space.t5, backgroundColor: client.primaryLight.backgroundColor },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.t2,
    marginTop: space.t4,
    marginHorizontal: space.t4,
  },
  tile: {
    flexGrow: 1,
    // two tiles in a row, as long as their texts fit
    flexBasis: '45%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space['t5/2'],
    minHeight: 84,
    padding: space.t2,
    borderWidth: 1,
    borderColor: client.primary.backgroundColor,
    borderRadius: radius.control,
    backgroundColor: white,
  },
  texts: { flex: 1 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.full,
    backgroundColor: client.secondary.backgroundColor,
  },
  hill: { minHeight: 148, paddingTop: 80, justifyContent: 'flex-end', overflow: 'hidden' },
  /** Continues the nearest hill below the picture where large letters need more room. */
  ground: {
    position: 'absolute',
    top: 147,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: client.primary.backgroundColor,
  },
  count: { flexShrink: 1 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.t3,
    paddingBottom: space['t7/2'],
    paddingHorizontal: space.t4,
  },
}));
