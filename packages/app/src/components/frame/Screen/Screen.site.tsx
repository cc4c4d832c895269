/*
 * Lays out a page for the browser: a title, the content and a foot, inside a provider that holds
 * the scroll state. The frame is a component of its own because `useScreen` has to be called below
 * the provider. Scrolling content reports its height and position to that provider, where a marker
 * in the content can use them.
 */
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { Scroller } from '~/components/kit/List/Scroller.site';
import { Text } from '~/components/kit/Text/Text';
import { Container } from '~/components/kit/Container/Container';
import { space } from '~/theme/tokens';
import type { ScreenProps } from './Screen';
import { ScreenProvider, useScreen } from './ScreenProvider';

/**
 * Code that resolves `./Screen` to this file finds the type here too.
 */
export type { ScreenProps };

/**
 * The part of a page between header and footer. The page itself scrolls, so that the browser restores its place when
 * the customer goes back.
 */
export const Screen = ({ checkConnection, ...props }: ScreenProps) => (
  <ScreenProvider checkConnection={checkConnection}>
    <PageFrame {...props} />
  </ScreenProvider>
);

/**
 * Uses just a part of the shared props; of `ScrollViewProps` it takes only
 * `contentContainerStyle`.
 */
function PageFrame({
  title,
  backgroundColor,
  noScroll = false,
  noScrollContentPadding = 't5',
  ScrollViewProps,
  scrollViewRef,
  Footer,
  children,
}: ScreenProps) {
  const { isOnline } = useConnection();
  const { checkConnection, onScroll, onContentHeightChanged } = useScreen();
  // Compares with `false`, so a connection state that isn't known yet doesn't bring up the notice.
  if (isOnline === false && checkConnection) return <NoConnection />;
  // White wins in either mode. Otherwise scrolling content gets `cards`, and fixed content gets no
  // class.
  const background = backgroundColor === 'white' ? 'white' : !noScroll && 'cards';
  return (
    <div className={`screen ${background || ''}`}>
      {title ? (
        <Text role="heading" fontSize="3xl" fontWeight="600" px="t5" pt="t5">
          {title}
        </Text>
      ) : null}
      <div className="screen">
        {noScroll ? (
          <Container flex={1} p={noScrollContentPadding}>
            {children}
          </Container>
        ) : (
          <Scroller
            ref={scrollViewRef}
            onContentSizeChange={(_, height) => onContentHeightChanged(height)}
            onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
            contentContainerStyle={[content, ScrollViewProps?.contentContainerStyle]}
          >
            {children}
          </Scroller>
        )}
      </div>
      {Footer ? <div className="foot">{Footer}</div> : null}
    </div>
  );
}

const content = { flex: 1, padding: space.t5 };
