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
    // or a click would go on to the button that the overlay is written in
    <div style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
      {children}
    </div>,
    host,
  );
}

const styles = StyleSheet.create({
  // over the window: the storefront's pages are longer
  above: { ...StyleSheet.absoluteFill, position: 'fixed' as 'absolute', pointerEvents: 'box-none' },
});
