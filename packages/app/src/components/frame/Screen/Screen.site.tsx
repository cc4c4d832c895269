import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { Text } from '~/components/kit/Text/Text';
import { Container } from '~/components/kit/Container/Container';
import { space } from '~/theme/tokens';
import { Emitter } from '~/utils/emitter';
import type { ScreenProps } from './Screen';
import { ScreenProvider, useScreen } from './ScreenProvider';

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

function PageFrame(props: ScreenProps) {
  const { title, backgroundColor, noScroll = false, noScrollContentPadding = 't5', Footer } = props;
  const { isOnline } = useConnection();
  const { checkConnection } = useScreen();
  const content = useRef<HTMLDivElement>(null);
  useScrolling(content, props);
  if (isOnline === false && checkConnection) return <NoConnection />;
  const background = backgroundColor === 'white' ? 'white' : !noScroll && 'cards';
  return (
    <div className={`screen ${background || ''}`}>
      {title ? (
        <Text role="heading" fontSize="3xl" fontWeight="600" px="t5" pt="t5">
          {title}
        </Text>
      ) : null}
      <div ref={content} className="screen">
        <Container
          flex={1}
          style={[
            { padding: noScroll ? space[noScrollContentPadding] : space.t5 },
            !noScroll && props.ScrollViewProps?.contentContainerStyle,
          ]}
        >
          {props.children}
        </Container>
      </div>
      {Footer ? <div className="foot">{Footer}</div> : null}
    </div>
  );
}

const nearEnd = 30;

/** Reports the window's scrolling to the screen, as the app's scroll view does. */
function useScrolling(
  content: RefObject<HTMLDivElement | null>,
  { notifyOnScroll, onEndReached }: ScreenProps,
) {
  const { onScroll, instersectionPoint } = useScreen();
  const hasListener = Boolean(notifyOnScroll || onEndReached || instersectionPoint);
  const report = useEffectEvent(() => {
    const { top, bottom, width, height } = content.current!.getBoundingClientRect();
    onScroll({
      contentOffset: { x: 0, y: -top },
      layoutMeasurement: { width, height: window.innerHeight },
      contentSize: { width, height },
    });
    if (notifyOnScroll) Emitter.emit('onScroll');
    if (bottom - window.innerHeight < nearEnd) onEndReached?.();
  });
  useEffect(() => {
    if (!hasListener) return;
    const listen = () => content.current && report();
    window.addEventListener('scroll', listen, { passive: true });
    return () => window.removeEventListener('scroll', listen);
  }, [content, hasListener]);
}
