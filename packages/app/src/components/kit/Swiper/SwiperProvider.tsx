import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
} from 'react';
import type { PagerRef } from './Pager';

export type SwiperStep = {
  title?: string | null;
  /** Address of a picture. */
  image?: string | null;
  text?: string | null;
  addInContent?: ReactNode;
};

type SwiperProviderProps = {
  steps: readonly SwiperStep[];
  loading?: boolean;
  nextButton: boolean;
  skipAllButton: boolean;
  /** Null until the pages show. */
  swiperRef: RefObject<PagerRef | null>;
};

const placeholderTime = 1000;

function useSwiperValue({ steps, loading, nextButton, skipAllButton, swiperRef }: SwiperProviderProps) {
  const [shown, setShown] = useState<Pick<SwiperProviderProps, 'steps' | 'loading'>>();
  const totalSteps = steps.length - 1;

  // Each change of `steps` or `loading` brings the placeholder. The timer of the first change ends it, even if more has
  // changed in the meantime.
  const show = useEffectEvent(() => setShown({ steps, loading }));
  useEffect(() => void setTimeout(() => show(), placeholderTime), [steps, loading]);

  return {
    steps,
    loading: shown?.steps !== steps || shown.loading !== loading,
    /** The index of the last step. */
    totalSteps,
    swiperRef,
    goToNext: () => swiperRef.current?.goTo(swiperRef.current.getActiveIndex() + 1),
    goToLast: () => swiperRef.current?.goTo(totalSteps),
    nextButton,
    skipAllButton,
  };
}

const SwiperContext = createContext({} as ReturnType<typeof useSwiperValue>);

export const useSwiper = () => useContext(SwiperContext);

export const SwiperProvider = ({ children, ...props }: PropsWithChildren<SwiperProviderProps>) => (
  <SwiperContext value={useSwiperValue(props)}>{children}</SwiperContext>
);
