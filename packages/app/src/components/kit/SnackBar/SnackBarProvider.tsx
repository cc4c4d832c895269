/*
 * Keeps the list of open message bars and hands out three functions to change it. A caller opens a
 * bar with `show`, keeps the id it returns, and uses that id to update or hide the bar. A bar that
 * closes itself goes through the same `hide`, which also tells the caller that its id is no longer
 * in use. The list is state because it is drawn; ids and callbacks are refs because they aren't.
 */
import { createContext, useContext, useMemo, useRef, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space } from '~/theme/tokens';
import { metrics } from '~/platform/metrics';
import { SnackBar } from './SnackBar';
import type { SnackBarType } from './useSnackBarTheme';

type Snack = {
  id: number;
  message: string;
  type: SnackBarType;
  /** Counts the messages that this bar has shown. */
  edition: number;
};

type SnackBars = {
  /** Returns the id of the new bar. */
  show: (message: string, type: SnackBarType, onClose: () => void) => number;
  update: (id: number, message: string, type: SnackBarType) => void;
  hide: (id: number) => void;
};

/**
 * Without a provider above, the context is an empty object and its functions are undefined.
 */
const SnackBarContext = createContext({} as SnackBars);

export const useSnackBars = () => useContext(SnackBarContext);

const gap = 8;
/** The least distance from the screen's top. */
const leastTop = metrics.is_ios ? 35 : gap;

/** Draws the messages of the whole app above its children, the latest at the bottom. */
export function SnackBarProvider({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  const [snacks, setSnacks] = useState<Snack[]>([]);
  // Only ever counts up, so a late call with an old id can't reach a newer bar.
  const lastId = useRef(0);
  const onClose = useRef(new Map<number, () => void>());

  // The functions use only refs and the updater form of `setSnacks`, so they never go stale
  // without dependencies. The value stays the same object, and a new message doesn't render the
  // callers again.
  const value = useMemo<SnackBars>(
    () => ({
      show(message, type, close) {
        const id = ++lastId.current;
        onClose.current.set(id, close);
        setSnacks((current) => [...current, { id, message, type, edition: 0 }]);
        return id;
      },
      // The edition grows even if the text is the same, which is what restarts the bar's time. An
      // id that is no longer in the list changes nothing.
      update: (id, message, type) =>
        setSnacks((current) =>
          current.map((snack) =>
            snack.id === id ? { ...snack, message, type, edition: snack.edition + 1 } : snack,
          ),
        ),
      // May run twice for one id, for example by a press and by the caller: the second time there
      // is no bar to remove and no callback to run.
      hide(id) {
        setSnacks((current) => current.filter((snack) => snack.id !== id));
        onClose.current.get(id)?.();
        onClose.current.delete(id);
      },
    }),
    [],
  );

  // On iOS an inset of 20 gives a top of max(35, 28) = 35, and an inset of 47 gives 55.
  return (
    <SnackBarContext value={value}>
      {children}
      <View id="messages" aria-live="polite" style={[styles.stack, { top: Math.max(leastTop, top + gap) }]}>
        {snacks.map(({ id, ...snack }) => (
          <SnackBar key={id} {...snack} onClose={() => value.hide(id)} />
        ))}
      </View>
    </SnackBarContext>
  );
}

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    left: space.t4,
    right: space.t4,
    gap: space.t2,
    pointerEvents: 'box-none',
  },
});
