import { useSyncExternalStore, type PropsWithChildren } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

const hostId = 'overlays';

export const OverlayHost = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <View id={hostId} style={styles.above} />
  </>
);

const subscribe = () => () => {};

export function Overlay({ children }: PropsWithChildren) {
  const host = useSyncExternalStore(
    subscribe,
    () => document.getElementById(hostId),
    () => null,
  );
  if (!host) return null;
  return createPortal(
    // otherwise a click would also reach the button in which the overlay is written
    <div style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
      {children}
    </div>,
    host,
  );
}

const styles = StyleSheet.create({
  // fixed to the window, because the storefront's pages are longer than it
  above: { ...StyleSheet.absoluteFill, position: 'fixed' as 'absolute', pointerEvents: 'box-none' },
});
