/*
 * Frames a paged list of coupons, whatever the type of its rows. The caller supplies the rows and
 * how to draw them, and `pages` supplies the state and the calls of `usePagination`: reaching the
 * end fetches more, a refresh fetches again. For an empty list, `WhenLoaded` takes the same
 * `pages` to choose between the placeholder, the failure and the message from `none`, with `first`
 * above them in each case.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePagination } from '~/client/usePagination';
import { Screen } from '~/components/frame/Screen/Screen';
import { List } from '~/components/kit/List/List';
import type { RowsProps } from '~/components/kit/List/types';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import type { Picture } from '~/resources/picture';
import { useHeaderColors } from '~/theme/colorScheme';
import { radius, space } from '~/theme/tokens';
import { couponsPlaceholder } from './placeholder';

/**
 * The rows come in through the `data` prop instead, so a caller can reshape them before they reach
 * the list.
 */
type Pages = Omit<ReturnType<typeof usePagination>, 'data'>;

type CouponsListProps<Row> = Pick<
  RowsProps<Row>,
  'data' | 'renderItem' | 'keyExtractor' | 'header' | 'pinnedHeader'
> & {
  pages: Pages;
  /** Shown above the placeholder, the failure or the message that there are no coupons. */
  first?: ReactElement;
  /** The message that there are no coupons. */
  none: { picture: Picture; title: string; subtitle: string };
};

/** A screen with a list of coupons, which loads page by page. */
export const CouponsList = <Row,>({ pages, first, none, ...rows }: CouponsListProps<Row>) => (
  <Screen noScroll noScrollContentPadding="t0" bgStatusBar={useHeaderColors().backgroundColor}>
    <List
      {...rows}
      empty={
        <>
          {first}
          <WhenLoaded {...pages} placeholder={<Shimmer shape={couponsPlaceholder} />}>
            <View style={styles.none}>
              <NegativeScreen
                internalIconProps={{ source: none.picture, size: 80 }}
                title={none.title}
                subtitle={none.subtitle}
              />
            </View>
          </WhenLoaded>
        </>
      }
      isLoadingMore={pages.isLoadingMore}
      hasMoreFailed={pages.hasMoreFailed}
      onEndReached={() => void pages.onFetchMore()}
      onRefresh={() => void pages.onRefetch()}
      isRefreshing={pages.isRefetching}
      contentContainerStyle={styles.content}
      testID="coupons"
    />
  </Screen>
);

/**
 * `flexGrow` lets short content fill the height of the list, and `overflow` cuts the message to
 * the rounded corners of its panel.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t12 },
  none: { margin: space.t4, borderRadius: radius.panel, overflow: 'hidden' },
});
