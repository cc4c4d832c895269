/*
 * Builds the home from two lists of blocks: a header, and a page below it in a column of limited
 * width. The blocks get no props; each loads its own data, while HomeProvider shares the refresh
 * and the state of the header. Pulling the page down calls the same refreshBlocks that the
 * provider hands out.
 */
import { StyleSheet } from 'react-native';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { BlockBoundary } from '~/components/home/BlockBoundary';
import { widestContent } from '~/components/home/widestContent';
import { HomeRefresh } from '~/components/home/HomeRefresh';
import { Container } from '~/components/kit/Container/Container';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { Screen } from '~/components/frame/Screen/Screen';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import { isChoosingStore } from '~/contexts/selection/chooseFirstStore';
import { useTheme } from '~/theme/ThemeContext';
import { metrics } from '~/platform/metrics';
import { pageBlocks } from './blocks';
import { HomeProvider } from './HomeProvider';
import { mountHeader } from './mountHeader';
import { refreshBlocks } from './refreshBlocks';

/**
 * Runs once, when the module loads, so the header's blocks keep their types and their order
 * through all renders.
 */
const header = mountHeader();

/** The shop's first page, with the chosen store's banners, departments and products. */
export const HomeScreen = () => (
  <HomeProvider refresh={refreshBlocks}>
    <HomeBody />
  </HomeProvider>
);

/**
 * Takes the status bar's colours from the theme's header, so that both look like one surface.
 */
function HomeBody() {
  const { colors, components } = useTheme();
  const { bgStatusBar } = screenVariantProps()[components.header.colorScheme];
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  // While a first store is still being chosen, the notice about a missing store would only flash
  // up, so it waits for this to end.
  const [isChoosing] = useReactiveState(isChoosingStore);
  // Each block has its own boundary, so one that throws while drawing doesn't take the others with
  // it. Indexes can serve as keys because both lists are fixed. stickyHeaderIndices also goes by
  // position, counted from zero among the scroll view's children, so adding or moving a header
  // block can change which one sticks.
  return (
    <Screen
      bgStatusBar={bgStatusBar}
      safeAreaBackgroundColor={bgStatusBar}
      notifyOnScroll
      isWide
      Footer={<FloatCart />}
      ScrollViewProps={{
        refreshControl: <HomeRefresh refresh={refreshBlocks} />,
        stickyHeaderIndices: [1],
        keyboardShouldPersistTaps: 'handled',
        contentContainerStyle: {
          flexGrow: 1,
          padding: 0,
          paddingBottom: 100, // room for the cart's bar
          backgroundColor: colors.backgroundDefault,
        },
      }}
    >
      {header.map(({ component: Block }, index) => (
        <BlockBoundary key={index}>
          <Block />
        </BlockBoundary>
      ))}
      <Container width="100%" maxWidth={widestContent} alignSelf="center">
        {!storeId && !isChoosing && <MissingStore />}
        {pageBlocks.map(({ component: Block }, index) => (
          <BlockBoundary key={index}>
            <Block />
          </BlockBoundary>
        ))}
        {metrics.is_ios && <Container bg="backgroundDefault" style={styles.beyondEnd} />}
      </Container>
    </Screen>
  );
}

/**
 * With top at 100% the cover begins at the container's lower edge, and being absolute it adds
 * nothing to the page's length.
 */
const styles = StyleSheet.create({
  /** Covers the header's colour, which would show when a customer pulls the page beyond its end on an iPhone. */
  beyondEnd: { position: 'absolute', top: '100%', left: 0, right: 0, height: 1000 },
});
