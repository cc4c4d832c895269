/*
 * Lists the events that changed the balance, grouped into months and days, and loads older ones as
 * the customer scrolls. The query's pages are joined by `usePagination`, `monthsOf` turns the
 * items into months, and each `Month` draws its days as cards of events. The load state and the
 * actions stay together in `pages`, which serves both the list and the `WhenLoaded` shown while
 * there are no months. A callback travels the other way: the very last event gets `scrollToEnd`,
 * so that its details can be brought into view.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagination } from '~/client/usePagination';
import { Screen } from '~/components/frame/Screen/Screen';
import { Card } from '~/components/kit/Card/Card';
import { List } from '~/components/kit/List/List';
import type { ListHandle } from '~/components/kit/List/types';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePointsHistoryQuery } from '~/graphql/points/pointsHistory';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useToday } from '~/hooks/useToday';
import { space } from '~/theme/tokens';
import { PointsHeader } from './components/PointsHeader';
import { PointsHistoryEvent, type PointsEvent } from './components/PointsHistoryEvent';
import { monthsOf, type StatementMonth } from './statement';
import { useGlobalPoints } from './useGlobalPoints';
import { useHeaderPlace } from '~/hooks/useHeaderPlace';

/**
 * Used for the query and for `usePagination` alike; the two must agree, or the count of loaded
 * items no longer tells which page comes next.
 */
const pageSize = 20;
/** Milliseconds until an opened event has its full height. */
const openingTime = 300;

/** What has changed the customer's points, by day. The key starts the screen anew after a login or logout. */
export const PointsHistory = () => <Statement key={String(useConsumer().isLoggedIn)} />;

function Statement() {
  const balance = useGlobalPoints();
  // Skipped for guests, who have no history to ask for. This always describes page 1; later pages
  // come through `onFetchMore`.
  const queryResponse = usePointsHistoryQuery({
    variables: { page: 1, pageSize },
    skip: !balance.isLoggedIn,
  });
  const { data, ...pages } = usePagination({ queryResponse, pageSize });
  const items = data?.getPointsHistory?.items;
  const today = useToday();
  // The fallback to an empty array sits inside the memo, since a new array among the dependencies
  // would regroup the months on each render. `today` is a dependency because the grouping depends
  // on it as well as on the items.
  const months = useMemo(() => monthsOf(items ?? [], today), [items, today]);
  const header = useHeaderPlace(<PointsHeader balance={balance} />);
  const list = useRef<ListHandle>(null);
  const isStill = useReducedMotion();

  // Scrolling at once would stop short, at the height the list had before the event opened. With
  // reduced motion the list jumps instead of gliding, and if it is gone when the timer fires,
  // nothing happens.
  const scrollToEnd = () => setTimeout(() => list.current?.scrollToEnd({ animated: !isStill }), openingTime);
  // With three months only the one at index 2 gets the callback. When an older page arrives,
  // `months.length` grows and the callback moves on to the new last month.
  const renderItem = ({ item, index }: { item: StatementMonth<PointsEvent>; index: number }) => (
    <Month month={item} scrollToEnd={index === months.length - 1 ? scrollToEnd : undefined} />
  );
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      <List
        ref={list}
        data={months}
        renderItem={renderItem}
        keyExtractor={({ key }) => key}
        {...header}
        empty={
          <WhenLoaded {...pages} placeholder={<Shimmer shape={placeholder} />}>
            <NegativeScreen
              bg={null}
              iconProps={{ icon: 'ticket', size: '8xl' }}
              title="screen.points_history.empty_list.title"
              subtitle="screen.points_history.empty_list.subtitle"
            />
          </WhenLoaded>
        }
        isLoadingMore={pages.isLoadingMore}
        hasMoreFailed={pages.hasMoreFailed}
        onEndReached={() => void pages.onFetchMore()}
        onRefresh={() => void pages.onRefetch()}
        isRefreshing={pages.isRefetching}
        contentContainerStyle={styles.content}
        testID="statement"
      />
    </Screen>
  );
}

interface MonthProps {
  month: StatementMonth<PointsEvent>;
  /** Only for the oldest month, which is at the end of the list. */
  scrollToEnd?: () => void;
}

/**
 * A month without a `year` gets no year heading, and one without days still appears, with a note
 * that nothing happened.
 */
const Month = ({ month: { year, name, days }, scrollToEnd }: MonthProps) => (
  <View style={styles.month}>
    {year && (
      <Text raw role="heading" fontSize="xl" fontWeight="700" textAlign="center" mb="t4">
        {year}
      </Text>
    )}
    <Text raw role="heading" fontSize="md" fontWeight="700" textAlign="center" style={styles.capitals}>
      {name}
    </Text>
    {days.length === 0 && (
      <Text color="gray.600" textAlign="center" mt="t1">
        screen.points_history.no_events_message
      </Text>
    )}
    {days.map(({ date, title, events }, day) => (
      <View key={date}>
        <Text raw fontWeight="600" color="gray.600" mt="t4" mb="t2">
          {title}
        </Text>
        <Card p="t0" borderRadius={8}>
          {events.map((event, place) => {
            // Last within its day, which isn't enough for scrolling. If a month's two days have 2
            // and 3 events, those at places 1 and 2 are the last of their cards, but only the
            // latter, on the final day, receives `scrollToEnd`.
            const isLast = place === events.length - 1;
            return (
              <PointsHistoryEvent
                key={place}
                event={event}
                isLast={isLast}
                scrollToEnd={isLast && day === days.length - 1 ? scrollToEnd : undefined}
              />
            );
          })}
        </Card>
      </View>
    ))}
  </View>
);

const entry: Shape = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  parts: [
    { width: 170, height: 20 },
    { width: 100, height: 25, turn: 1 },
  ],
};
/**
 * Both entries are the same object, and so are the three days below: the shapes are plain
 * descriptions that can be repeated.
 */
const day: Shape = { gap: space.t3, parts: [{ width: 200, height: 20 }, entry, entry] };
const placeholder: Shape = {
  padding: space.t4,
  gap: space.t6,
  parts: [{ width: 150, height: 25, alignSelf: 'center' }, day, day, day],
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t8 },
  month: { paddingTop: space.t6, paddingHorizontal: space.t4 },
  capitals: { letterSpacing: 0.4 },
});
