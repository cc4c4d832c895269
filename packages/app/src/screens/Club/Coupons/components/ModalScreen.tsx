import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Screen } from '~/components/frame/Screen/Screen';
import { Separator } from '~/components/kit/Separator/Separator';
import { KeyboardFoot } from '~/platform/keyboardScroll';
import { column } from '~/theme/column';
import { gradient } from '~/theme/gradient';
import { space } from '~/theme/tokens';

interface ModalScreenProps {
  children: ReactNode;
  /** Stay at the foot of the screen while the content scrolls. */
  buttons?: ReactNode;
}

/** The frame of the modal screens about one coupon. */
export function ModalScreen({ children, buttons }: ModalScreenProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Separator />
      <Screen
        backgroundColor="white"
        bgStatusBar="white"
        extraScroll={footHeight}
        ScrollViewProps={{ contentContainerStyle: styles.content }}
        Footer={
          buttons && (
            <KeyboardFoot offset={{ opened: bottom }} style={styles.foot}>
              <View style={styles.fade} />
              <View style={styles.buttons}>{buttons}</View>
            </KeyboardFoot>
          )
        }
      >
        {children}
      </Screen>
    </>
  );
}

/** About the height of one button: a field with the focus scrolls above it. */
const footHeight = 80;
const fade = 38;

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: space.t4, paddingBottom: fade },
  foot: { paddingHorizontal: space.t4, paddingBottom: space.t4, backgroundColor: '#fff' },
  fade: {
    ...gradient('linear-gradient(rgba(255, 255, 255, 0), #ffffff)'),
    pointerEvents: 'none',
    position: 'absolute',
    top: -fade,
    left: 0,
    right: 0,
    height: fade,
  },
  buttons: { ...column, gap: space.t2 },
});
