/*
 * Draws the list that `useStoreBottomSheet` loads and sorts, inside a sheet that its parent opens
 * and closes. A shimmer stands in for the list until there is something to show. An empty list and
 * a failed load share one component, which tells them apart by whether it gets a function to try
 * again.
 */
import { useWindowDimensions } from 'react-native';
import { FlatList } from '~/components/kit/BottomSheet/lists';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Separator } from '~/components/kit/Separator/Separator';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';
import { placeOf } from '../StoreItem/places';
import { StoreItem } from '../StoreItem/StoreItem';
import { Text } from '~/components/kit/Text/Text';
import { useStoreBottomSheet, type StoreBottomSheetProps } from './useStoreBottomSheet';

/** Lets the customer choose one of the retailer's stores or, with `isClub`, one of the club's units. */
export function StoreBottomSheet(props: StoreBottomSheetProps) {
  // The list takes up at most half the window, so 400 of a height of 800, and scrolls beyond that.
  const { height } = useWindowDimensions();
  const { storeList, isLoading, hasFailed, tryAgain, showDistance, onChange } = useStoreBottomSheet(props);
  return (
    <ContentSheet open={props.isOpen} onClose={props.onClose} title="screen.cart.select_store">
      <ShimmerList visible={!isLoading}>
        <FlatList
          data={storeList}
          keyExtractor={({ store }) => placeOf(store).id}
          renderItem={({ item, index }) => (
            <StoreItem
              storeWithDistance={item}
              showDistance={showDistance}
              index={index}
              onPress={onChange}
            />
          )}
          ItemSeparatorComponent={Line}
          ListEmptyComponent={<Empty onTryAgain={hasFailed ? tryAgain : undefined} />}
          showsVerticalScrollIndicator={false}
          style={{ maxHeight: height / 2 }}
        />
      </ShimmerList>
    </ContentSheet>
  );
}

/**
 * Defined outside the component to stay the same function between renders; otherwise the list
 * would mount its separators anew each time.
 */
const Line = () => <Separator color="gray.100" />;

/**
 * `onTryAgain` is passed only after a failure and selects both the text and the button. If stores
 * are listed despite an error, none of this shows.
 */
const Empty = ({ onTryAgain }: { onTryAgain?: () => void }) => (
  <>
    <Text role="status" fontSize="lg" fontWeight="600" mb="t5">
      {onTryAgain ? 'screen.select_store.error' : 'screen.select_store.empty'}
    </Text>
    {onTryAgain && <Button onPress={onTryAgain}>error.try_again</Button>}
  </>
);
