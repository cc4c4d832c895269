/*
 * Splits the props in two: what the pages share goes into SwiperProvider, the rest straight to
 * Pager. The pager's ref is created above both, so that the provider's actions can move a pager
 * rendered further down.
 */
import { useRef } from 'react';
import { CustomStatusBar } from '../CustomStatusBar/CustomStatusBar';
import { Pager, type PagerProps, type PagerRef } from './Pager';
import { SwiperPage } from './SwiperPage';
import { SwiperProvider, useSwiper, type SwiperStep } from './SwiperProvider';
import { SwiperShimmer } from './SwiperShimmer';

export type SwiperProps = PagerProps & {
  /** A new list shows the placeholder for a second, then starts over. */
  steps: readonly SwiperStep[];
  loading?: boolean;
  nextButton?: boolean;
  skipAllButton?: boolean;
};

/** Pages that explain something, one after the other. */
export function Swiper({ steps, loading, nextButton = true, skipAllButton = true, ...pager }: SwiperProps) {
  const swiperRef = useRef<PagerRef>(null);
  return (
    <SwiperProvider {...{ steps, loading, nextButton, skipAllButton, swiperRef }}>
      <SwiperView {...pager} />
    </SwiperProvider>
  );
}

/**
 * A component of its own because useSwiper has to run below the provider. The loading it reads is
 * the provider's, not the prop; while it is true no Pager is mounted, so the next one begins at
 * `from` again.
 */
function SwiperView(props: PagerProps) {
  const { steps, loading, swiperRef } = useSwiper();
  return (
    <>
      <CustomStatusBar backgroundColor="white" />
      {loading || !steps.length ? (
        <SwiperShimmer />
      ) : (
        <Pager {...props} ref={swiperRef}>
          {steps.map((step, index) => (
            <SwiperPage key={index} step={step} index={index} />
          ))}
        </Pager>
      )}
    </>
  );
}
