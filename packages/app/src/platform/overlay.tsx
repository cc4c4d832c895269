import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal, PortalHost, PortalProvider } from 'react-native-teleport';

const hostName = 'overlays';

const CountOverlays = createContext((_change: (count: number) => number) => {});

/** Goes around everything that an overlay covers. */
export function OverlayHost({ children }: PropsWithChildren) {
  const [overlays, setOverlays] = useState(0);
  return (
    <PortalProvider>
      <CountOverlays value={setOverlays}>{children}</CountOverlays>
      {/* iOS leaves out what lies beside a modal view when it reads a screen */}
      <View accessibilityViewIsModal={overlays > 0} style={styles.above}>
        <PortalHost name={hostName} style={styles.above} />
      </View>
    </PortalProvider>
  );
}

/** Shows its children above all screens, while they read the contexts of the place that they are written in. */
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
        // or a touch would go on to the button or the list that the overlay is written in
        onStartShouldSetResponder={() => true}
        style={styles.above}
      >
        {children}
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
