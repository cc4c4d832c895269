import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal, PortalHost, PortalProvider } from 'react-native-teleport';

const hostName = 'overlays';

const CountOverlays = createContext((_change: (count: number) => number) => {});

/** Belongs around everything that an overlay can cover. */
export function OverlayHost({ children }: PropsWithChildren) {
  const [overlays, setOverlays] = useState(0);
  return (
    <PortalProvider>
      <CountOverlays value={setOverlays}>{children}</CountOverlays>
      {/* While a modal view is open, iOS's screen reader ignores the views beside it */}
      <View accessibilityViewIsModal={overlays > 0} style={styles.above}>
        <PortalHost name={hostName} style={styles.above} />
      </View>
    </PortalProvider>
  );
}

/** Shows its children above all screens. They still read the contexts of the place where the overlay is written. */
export function Overlay({ children }: PropsWithChildren) {
  const count = useContext(CountOverlays);
  useEffect(() => {
    count((overlays) => overlays + 1);
    return () => count((overlays) => overlays - 1);
  }, [count]);
  return (
    <Portal hostName={hostName}>
      <View
        accessibilityViewIsModal
        // otherwise a touch would also reach the button or list in which the overlay is written
        onStartShouldSetResponder={() => true}
        style={styles.above}
      >
        {children}
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
