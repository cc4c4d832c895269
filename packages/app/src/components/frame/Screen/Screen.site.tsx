import { useEffect, useEffectEvent, useRef } from 'react';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { Container } from '~/components/kit/Container/Container';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { Text } from '~/components/kit/Text/Text';
import { space } from '~/theme/tokens';
import type { ScreenProps } from './Screen';
import { ScreenProvider, useScreen } from './ScreenProvider';

export type { ScreenProps };

/** The part of a page between header and footer. The page itself scrolls, so that going back finds its place again. */
export const Screen = ({ checkConnection, ...props }: ScreenProps) => (
  <ScreenProvider checkConnection={checkConnection}>
    <PageFrame {...props} />
  </ScreenProvider>
);

function PageFrame({
  title,
  backgroundColor,
  noScrollContentPadding,
  noScroll = false,
  ScrollViewProps,
  onEndReached,
  Footer,
  children,
}: ScreenProps) {
  const { isOnline } = useConnection();
  const { checkConnection } = useScreen();
  if (isOnline === false && checkConnection) return <NoConnection />;
  const padding = noScroll ? space[noScrollContentPadding ?? 't5'] : space.t5;
  return (
    <Container flex={1} bg={backgroundColor}>
      {title ? (
        <Text role="heading" fontSize="3xl" fontWeight="600" px="t5" pt="t5">
          {title}
        </Text>
      ) : null}
      <Container flex={1} style={[{ padding }, ScrollViewProps?.contentContainerStyle]}>
        {children}
        {onEndReached ? <PageEnd onReached={onEndReached} /> : null}
      </Container>
      {Footer}
    </Container>
  );
}

/** Tells when the customer has nearly read to the end. */
function PageEnd({ onReached }: { onReached: () => void }) {
  const mark = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onReached);
  useEffect(() => {
    const observer = new IntersectionObserver(([{ isIntersecting }]) => isIntersecting && tell(), {
      rootMargin: '30px',
    });
    observer.observe(mark.current!);
    return () => observer.disconnect();
  }, []);
  return <div ref={mark} />;
}
