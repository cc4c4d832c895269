/*
 * Loads the raffles of the consumer's favourite unit and shows them as banners that lead to the
 * detail screen. The unit id steers everything: without it the query is skipped, the list stays
 * empty and the customer is told that a unit is missing. With it, the list's empty slot goes
 * through loading, failure and the message for no raffles. Pulling the list and the retry after a
 * failure share `onRefresh`, which fetches again and reports an error in a snack bar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unlessEnded } from '~/client/unlessEnded';
import { Screen } from '~/components/frame/Screen/Screen';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import {
  useGetRecentAndOngoingRafflesQuery,
  type ListedRaffle,
} from '~/graphql/points/getRecentAndOngoingRaffles';
import { translate } from '~/i18n/translate';
import { useLink } from '~/navigation/useLink';
import { useNavigator } from '~/navigation/useNavigator';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';

/** The raffles of the chosen unit. */
export function Raffle() {
  // An empty id means that no unit is chosen. The query, the list and the refresh each test for
  // it.
  const unitId = useConsumer().favoriteUnit?.id_erp ?? '';
  const { showSnackbar, hideSnackbar } = useSnackBar();
  // `no-cache` neither reads nor fills Apollo's cache, so opening the screen asks the server again
  // and does not show an older answer first.
  const { data, loading, error, refetch } = useGetRecentAndOngoingRafflesQuery({
    variables: { unit_id: unitId },
    skip: !unitId,
    fetchPolicy: 'no-cache',
  });
  const [isRefreshing, setRefreshing] = useState(false);
  // Without a unit the list is empty whatever the hook holds. While data is undefined or the field
  // is null, it falls back to `[]`, so the list gets an array in these cases too.
  const raffles = (unitId && data?.getRecentAndOngoingRaffles) || [];

  async function onRefresh() {
    if (!unitId) return;
    // A message from an earlier failure would otherwise stay up during the new attempt.
    hideSnackbar();
    setRefreshing(true);
    // The rejection is handled inside the awaited chain, so a failed refetch still reaches the
    // line that ends the refreshing state, provided that the handler itself does not throw.
    await refetch().catch(unlessEnded(() => showSnackbar(translate('errors.unexpected'), 'warning')));
    setRefreshing(false);
  }

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
    >
      <List
        data={raffles}
        renderItem={renderItem}
        keyExtractor={({ _id }) => _id}
        empty={
          unitId ? (
            <WhenLoaded
              isLoading={loading}
              hasFailed={Boolean(error)}
              onRefetch={onRefresh}
              placeholder={<Shimmer shape={placeholder} />}
            >
              <NegativeScreen
                iconProps={{ icon: 'clover', size: '8xl' }}
                title="screen.raffle.empty_list.title"
                subtitle="screen.raffle.empty_list.subtitle"
              />
            </WhenLoaded>
          ) : (
            <MissingUnit />
          )
        }
        onRefresh={() => void onRefresh()}
        isRefreshing={isRefreshing}
        contentContainerStyle={styles.content}
        testID="raffles"
      />
    </Screen>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: ListedRaffle }) => <RaffleBanner raffle={item} />;

function RaffleBanner({ raffle }: { raffle: ListedRaffle }) {
  const { navigate } = useNavigator();
  const { _id: id, title, start_date: start, banner_url: picture, status } = raffle;
  // Without a start date this stays falsy, and both the spoken label and the visible line leave
  // the date out.
  const date = start && translate('screen.raffle.date', { date: dateHelper.convert(start) });
  const isFinished = status === 'FINISHED';
  // Joins what a screen reader says for the whole banner. A finished raffle without a start date
  // gives the title, a comma and the finished label, because `filter(Boolean)` drops the missing
  // date and so no stray comma remains. The title comes first, and the tests find a banner by it.
  const spoken = [title, date, isFinished && translate('screen.raffle.finished_label')].filter(Boolean);
  // The props of `useLink` are spread first, so the role, label and press handler written after
  // them win. Both targets must name the same route and id.
  return (
    <Card p="t0" mb="t4" overflow="hidden">
      <Touchable
        {...useLink('raffle_detail', { id })}
        role="link"
        accessibilityLabel={spoken.join(', ')}
        hitSlop={0}
        onPress={() => navigate('raffle_detail', { id })}
      >
        <Container bg="client.primary.backgroundColor" px="t4" py="t3">
          <Text raw fontSize="md" fontWeight="700" color="client.primary.color">
            {title.toUpperCase()}
          </Text>
          {date ? (
            <Text raw color="client.primary.color">
              {date}
            </Text>
          ) : null}
        </Container>
        <View>
          <Image source={{ uri: picture ?? '' }} width="100%" height={120} resizeMode="cover" />
          {isFinished && (
            <View style={styles.finished}>
              <Text color="white" fontWeight="700" textAlign="center">
                screen.raffle.finished_label
              </Text>
            </View>
          )}
        </View>
      </Touchable>
    </Card>
  );
}

const banner: Shape = { width: '100%', height: 176, borderRadius: 5 };
/**
 * Two blocks of the same shape fill the loading state, spaced by the same token that pads the
 * list.
 */
const placeholder: Shape = { gap: space.t4, parts: [banner, banner] };

/**
 * `finished` covers its parent, which holds just the picture, so the title and date above stay
 * readable. The alpha `AA` is 170 of 255, about two thirds black, which lets the picture show
 * through behind the white label.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: space.t4 },
  finished: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000AA',
  },
});
