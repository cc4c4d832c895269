/*
 * Builds the app's usual screen: a status bar, an optional title, content that scrolls or stands
 * still, and a footer. `Screen` puts a provider around the frame, and the frame and its scrolling
 * part talk to it through `useScreen`. Scroll events, content height and pull to refresh go to
 * that provider, which also outlives the frame's content when the offline notice takes its place.
 */
import { useContext, useEffect, useEffectEvent, type ReactNode, type Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { HeaderHeightContext } from '~/navigation/library';
import type { ColorValue } from '~/theme/colors';
import { column, columnOf } from '~/theme/column';
import { space, type SpaceToken } from '~/theme/tokens';
import { Emitter } from '~/utils/emitter';
import { metrics } from '~/platform/metrics';
import { Container } from '~/components/kit/Container/Container';
import { CustomStatusBar } from '~/components/kit/CustomStatusBar/CustomStatusBar';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { RefreshControl } from '~/components/kit/RefreshControl/RefreshControl';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { ScreenProvider, useScreen } from './ScreenProvider';
import { KeyboardScroll } from '~/platform/keyboardScroll';
import { Wrapper } from './Wrapper';

export type ScreenProps = {
  title?: string;
  backgroundColor?: ColorValue;
  /** Overrides `backgroundColor`, except behind the status bar. */
  safeAreaBackgroundColor?: ColorValue;
  /**
   * On unless it is set to false.
   */
  wrapSafeArea?: boolean;
  /**
   * Goes before `backgroundColor` behind the status bar, on each platform.
   */
  bgStatusBar?: ColorValue;
  /** The content doesn't scroll. */
  noScroll?: boolean;
  /**
   * Has no effect on scrolling content, which has its own padding.
   */
  noScrollContentPadding?: SpaceToken;
  /** Scrolling content uses a wide window's whole width. */
  isWide?: boolean;
  /** They override the screen's own props, except `onScroll`. */
  ScrollViewProps?: ScrollViewProps;
  /**
   * Stays empty with `noScroll`, since there is no scroll view then.
   */
  scrollViewRef?: Ref<ScrollView>;
  /** Room between the focused field and the keyboard. */
  extraScroll?: number;
  /**
   * Without this, `onRefreshScrollView` isn't called.
   */
  refreshControlEnable?: boolean;
  onRefreshScrollView?: () => void;
  /** Runs when the scrolling has come to rest near the end of the content. */
  onEndReached?: () => void;
  /** Emits the app's event "onScroll" whenever the content scrolls. */
  notifyOnScroll?: boolean;
  /** Shown below the content; it doesn't scroll. */
  Footer?: ReactNode;
  /** Shows the offline notice in place of the content; on by default. */
  checkConnection?: boolean;
  children?: ReactNode;
};

/** The frame of nearly every screen. */
export const Screen = ({ checkConnection, ...props }: ScreenProps) => (
  <ScreenProvider checkConnection={checkConnection}>
    <ScreenFrame {...props} />
  </ScreenProvider>
);

/**
 * Reads the connection and the provider before it decides what to draw. The props go on whole to
 * `ScrollingContent`, which picks out the ones about scrolling.
 */
function ScreenFrame(props: ScreenProps) {
  const { title, backgroundColor, safeAreaBackgroundColor, wrapSafeArea = true, bgStatusBar } = props;
  const { noScroll = false, noScrollContentPadding = 't5', Footer, children } = props;
  const { isOnline } = useConnection();
  const { checkConnection } = useScreen();

  // The context holds the height of the navigation header, so no value, or a height of 0, means
  // that there is no header.
  const hasHeader = Boolean(useContext(HeaderHeightContext));
  // Without `bgStatusBar`, Android follows the screen's background and then the client's primary
  // colour, while other platforms get white even if `backgroundColor` is set.
  const statusBarColor =
    bgStatusBar ?? (metrics.is_android ? (backgroundColor ?? 'client.primary.backgroundColor') : 'white');
  // Only a definite `false` counts as offline, not a state that is still unknown. This return has
  // to stay below the hooks, which must run in the same order at each render. It unmounts the
  // content, so state kept inside the children is lost, while state in the provider survives.
  if (isOnline === false && checkConnection) {
    return <NoConnection headerColor={hasHeader ? statusBarColor : undefined} />;
  }
  return (
    <Wrapper
      flex={1}
      isSafeArea={wrapSafeArea}
      backgroundColor={safeAreaBackgroundColor ?? backgroundColor}
      // Android's status bar is transparent, so the app paints the colour behind it
      topColor={metrics.is_android ? statusBarColor : undefined}
    >
      <CustomStatusBar backgroundColor={statusBarColor} />
      {title ? (
        <Container px="t5" pt="t1" bg="white">
          <Container {...column}>
            <Text role="heading" fontSize="3xl" fontWeight="600">
              {title}
            </Text>
            <Separator mt="20px" />
          </Container>
        </Container>
      ) : null}
      {noScroll ? (
        <Container flex={1} p={noScrollContentPadding}>
          {children}
        </Container>
      ) : (
        <ScrollingContent {...props} />
      )}
      {Footer}
    </Wrapper>
  );
}

/**
 * Joins the caller's scroll props with the screen's own. `contentContainerStyle` is split off
 * because it is merged with the padding; left among the others, it would be lost to the one set
 * after the spread.
 */
function ScrollingContent({
  isWide = false,
  ScrollViewProps: { contentContainerStyle, ...scrollViewProps } = {},
  scrollViewRef,
  extraScroll,
  refreshControlEnable = false,
  onRefreshScrollView,
  onEndReached,
  notifyOnScroll = false,
  children,
}: ScreenProps) {
  const { refreshing, onRefresh, onBottom, onScroll, forgetScroll, onContentHeightChanged } = useScreen();
  // An effect event sees the latest `forgetScroll`, so the effect below can do without
  // dependencies.
  const forget = useEffectEvent(() => void forgetScroll());
  // The cleanup runs when the scrolling content goes away, also when the offline notice replaces
  // it. New content starts at the top, and an old position left in the provider would make markers
  // further down count as seen.
  useEffect(() => () => forget(), []);

  // The caller's style comes second, so its padding wins over the default.
  const content = [{ padding: space.t5 }, contentContainerStyle];
  return (
    <KeyboardScroll
      keyboardGap={extraScroll || space.t5}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      refreshControl={
        refreshControlEnable ? (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={() => onRefresh(() => onRefreshScrollView?.())}
          />
        ) : undefined
      }
      onMomentumScrollEnd={(event) => onEndReached && onBottom(event, onEndReached)}
      onContentSizeChange={(_, height) => onContentHeightChanged(height)}
      {...scrollViewProps}
      ref={scrollViewRef}
      contentContainerStyle={isWide ? content : columnOf(content)}
      onScroll={({ nativeEvent }) => {
        // The provider hears of the new position before the app's listeners do. The event carries
        // no position of its own.
        onScroll(nativeEvent);
        if (notifyOnScroll) Emitter.emit('onScroll');
      }}
    >
      {children}
    </KeyboardScroll>
  );
}
