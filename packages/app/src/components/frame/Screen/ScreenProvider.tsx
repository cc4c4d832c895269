import {
  createContext,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type ScrollRecord = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

const refreshTime = 2000;
const nearEnd = 30;

function useScreenValue(checkConnection: boolean) {
  const [refreshing, setRefreshing] = useState(false);
  const [instersectionPoint, setIntersectionPoint] = useState<number | null>(null);
  // The marker counts as seen until its place is known. Otherwise a bar that replaces the marked content would show for
  // a moment.
  const [isIntersecting, setIntersecting] = useState(true);
  const [contentHeight, onContentHeightChanged] = useState(0);
  /** How far down the content was visible after the last scroll. */
  const visibleTo = useRef<number>(undefined);
  const refreshTimers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const timers = refreshTimers.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  return useMemo(
    () => ({
      /** The marker, `Intersect`, reports its place in the content. */
      onIntersectionPointChanged(y: number) {
        setIntersectionPoint(y);
        if (y) setIntersecting(y <= (visibleTo.current ?? Dimensions.get('window').height));
      },
      onScroll({ layoutMeasurement, contentOffset }: ScrollRecord) {
        visibleTo.current = layoutMeasurement.height + contentOffset.y;
        if (instersectionPoint) setIntersecting(visibleTo.current >= instersectionPoint);
      },
      /** To be called when the content is unmounted: it will start at its top again. */
      forgetScroll: () => (visibleTo.current = undefined),
      instersectionPoint,
      contentHeight,
      onContentHeightChanged,
      /** Whether the customer has scrolled as far as the marker. */
      isIntersecting,
      checkConnection,
      refreshing,
      onRefresh(action: () => void) {
        setRefreshing(true);
        refreshTimers.current.add(setTimeout(() => setRefreshing(false), refreshTime));
        action();
      },
      onBottom({ nativeEvent }: NativeSyntheticEvent<ScrollRecord>, action: () => void) {
        const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
        if (contentSize.height - contentOffset.y - layoutMeasurement.height < nearEnd) action();
      },
    }),
    [instersectionPoint, isIntersecting, contentHeight, checkConnection, refreshing],
  );
}

type ScreenValue = ReturnType<typeof useScreenValue>;

const ScreenContext = createContext({} as ScreenValue);

/** Shares a screen's scrolling among its parts. It keeps its state while the offline notice replaces the content. */
export const ScreenProvider = ({
  checkConnection = true,
  children,
}: PropsWithChildren<{ checkConnection?: boolean }>) => (
  <ScreenContext value={useScreenValue(checkConnection)}>{children}</ScreenContext>
);

export const useScreen = () => useContext(ScreenContext);
