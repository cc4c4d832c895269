/*
 * Lists the current flyers of the favorite unit in a grid, where each tile opens its flyer's
 * details. The tile passes on the id made by `flyerId`, and the details screen must make the same
 * id from the same list to find the flyer again. A missing unit, loading, failure and an empty
 * result are all shown through the list's `empty` slot.
 */
import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { Card } from '~/components/kit/Card/Card';
import { Image } from '~/components/kit/Image/Image';
import { List } from '~/components/kit/List/List';
import { ShimmerGrid } from '~/components/kit/List/ShimmerGrid';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useTrackUserClick } from '~/contexts/tracking/trackUser';
import { ClickTargetType } from '~/graphql/enums';
import { useCurrentFlyerQuery, type Flyer } from '~/graphql/savings/currentFlyer';
import { useGrid } from '~/hooks/useGrid';
import { translate } from '~/i18n/translate';
import { useLink } from '~/navigation/useLink';
import { useNavigator } from '~/navigation/useNavigator';
import { gradient } from '~/theme/gradient';
import { radius, space } from '~/theme/tokens';
import { flyerId } from './flyerId';

/**
 * The height of a tile whose name fits its minimum: 220 for the picture and 49 for the name. The
 * shimmer uses it too, so that tiles take the place of placeholders of the same height.
 */
const tileHeight = 269;

/** The current flyers of the chosen unit. */
export function Flyers() {
  // An empty string stands for no unit. It skips the query and selects `MissingUnit` below.
  const unit = useConsumer().favoriteUnit?.id_erp ?? '';
  const { columns } = useGrid();
  const { showSnackbar } = useSnackBar();
  const { data, loading, error, refetch } = useCurrentFlyerQuery({
    variables: { unit },
    skip: !unit,
    // The message comes on top of the failed state in the list.
    onError: () => showSnackbar(translate('errors.unexpected'), 'danger'),
  });
  // Both an unset unit and a missing list end up as an empty array.
  const flyers = (unit && data?.currentFlyer) || [];
  // The guard is needed because `refetch` sends a request even when the query is skipped, and it
  // would then ask for a unit with an empty code.
  const onRefresh = () => unit && void refetch().catch(() => {}); // `error` has the failure

  // React Native's lists cannot change `numColumns` once mounted, so `key` mounts a new list when
  // the number of columns changes. While loading, the data is emptied so that the `empty` slot,
  // and with it the shimmer, can show.
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      <List
        key={columns}
        data={loading ? [] : flyers}
        numColumns={columns}
        keyExtractor={flyerId}
        renderItem={({ item, index }) => <FlyerTile flyer={item} id={flyerId(item, index)} />}
        empty={
          unit ? (
            <WhenLoaded
              isLoading={loading}
              hasFailed={Boolean(error)}
              onRefetch={onRefresh}
              placeholder={<FlyersShimmer />}
            >
              <NegativeScreen
                bg={null}
                iconProps={{ icon: 'book-open', size: '8xl' }}
                title="screen.flyers.empty_list.title"
                subtitle="screen.flyers.empty_list.subtitle"
              />
            </WhenLoaded>
          ) : (
            <MissingUnit />
          )
        }
        onRefresh={onRefresh}
        contentContainerStyle={styles.content}
        testID="flyers"
      />
    </Screen>
  );
}

const FlyersShimmer = () => (
  <ShimmerGrid
    visible={false}
    placeholder={<Shimmer shape={{ width: '100%', height: tileHeight, borderRadius: 8 }} />}
    styles={styles}
  />
);

/**
 * The id comes from the list because a flyer without `_id` needs its position, which the tile does
 * not know.
 */
function FlyerTile({ flyer: { description, flyerPage }, id }: { flyer: Flyer; id: string }) {
  const { navigate } = useNavigator();
  const { trackUserClick } = useTrackUserClick();
  // The props of `useLink` are spread first, so the role, label and `onPress` written after them
  // win.
  return (
    <View style={styles.cell}>
      <Card p="t0" borderRadius={radius.control} overflow="hidden">
        <Touchable
          {...useLink('flyer_details', { id })}
          role="link"
          accessibilityLabel={null}
          hitSlop={0}
          onPress={() => {
            // Navigation comes first and the tracking is not awaited, so a slow tracking request
            // does not hold up the screen.
            navigate('flyer_details', { id });
            void trackUserClick({ clickTargetId: id, clickTargetType: ClickTargetType.FLYER_NOTIFICATION });
          }}
        >
          <Image
            source={{ uri: flyerPage?.[0]?.thumbnail ?? undefined }}
            aria-hidden
            resizeMode="cover"
            width="100%"
            height={220}
          />
          <View style={styles.fade} />
          <View style={styles.name}>
            <Text raw fontWeight="700" textAlign="center">
              {description?.toUpperCase()}
            </Text>
          </View>
        </Touchable>
      </Card>
    </View>
  );
}

/**
 * The numbers depend on the picture's height of 220: the fade starts at 154 and is 66 high, so it
 * ends exactly at the picture's lower edge. The name has only a minimum height, so a long one
 * makes its tile taller.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: space.t1, paddingTop: space.t1, paddingBottom: space.t8 },
  cell: { flexGrow: 1, padding: space.t1 },
  fade: {
    ...gradient('linear-gradient(#FFFFFF00, #FFFFFF)'),
    position: 'absolute',
    top: 154,
    left: 0,
    right: 0,
    height: 66,
  },
  name: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: tileHeight - 220,
    paddingHorizontal: space.t2,
    paddingBottom: space['t5/2'],
  },
});
