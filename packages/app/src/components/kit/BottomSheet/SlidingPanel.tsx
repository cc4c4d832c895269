import LibrarySheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { duration, radius, shadows } from '~/theme/tokens';
import { PressArea } from '../Touchable/PressArea';
import { SheetDialog } from './SheetDialog';
import { useDismiss } from './useDismiss';

export type SlidingPanelProps = {
  /** The panel's spoken name. */
  label?: string;
  /** The heights at which it can rest; it opens at the first. Without them it is as high as its content. */
  snapPoints?: (string | number)[];
  isClosable: boolean;
  /** Runs when the panel has slid out, and when the back or Escape key closes it. */
  onDismiss: () => void;
  /** A new value brings the panel back if it is already sliding out. */
  opening?: unknown;
  children: ReactNode;
};

const motion = { duration: duration.sheet, easing: Easing.out(Easing.quad) };

/** The library announces its sheet as a slider called "Bottom Sheet". Our dialog inside it has its own name. */
const unspoken = { accessible: false, accessibilityLabel: null, accessibilityRole: null };

const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.ground]} />;

/** A panel that slides in when it is mounted, and darkens the screen behind it. */
export function SlidingPanel(props: SlidingPanelProps) {
  const { label, snapPoints, isClosable, onDismiss, opening, children } = props;
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(1);
  const sheet = useRef<LibrarySheet>(null);
  const isSlidingOut = useRef(false);
  const dismiss = useDismiss(isClosable, onDismiss);

  useEffect(() => {
    if (isSlidingOut.current) sheet.current?.snapToIndex(0);
  }, [opening]);

  const backdrop = useCallback(
    (backdropProps: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...backdropProps}
        {...unspoken}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        // the library's own press handler would take a second press, which was meant for what opened the sheet
        pressBehavior="none"
      >
        {isClosable && (
          <PressArea
            accessible={false}
            focusable={false}
            testID="sheetGround"
            hitSlop={0}
            dimTo={1}
            needsLook
            onPress={() => sheet.current?.close()}
            style={StyleSheet.absoluteFill}
          />
        )}
      </BottomSheetBackdrop>
    ),
    [isClosable],
  );

  return (
    <LibrarySheet
      ref={sheet}
      {...unspoken}
      handleComponent={null}
      // the library would measure a list inside in place of the whole content
      enableDynamicSizing={false}
      snapPoints={snapPoints ?? [Math.min(contentHeight, height - top)]}
      enablePanDownToClose={isClosable}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropComponent={backdrop}
      backgroundComponent={Ground}
      style={styles.panel}
      animationConfigs={motion}
      onAnimate={(_, to) => (isSlidingOut.current = to === -1)}
      onChange={(index) => index === -1 && onDismiss()}
    >
      <SheetDialog
        label={label}
        onDismiss={dismiss}
        style={snapPoints ? styles.fill : styles.natural}
        onLayout={(event) => setContentHeight(event.nativeEvent.layout.height)}
      >
        {children}
      </SheetDialog>
    </LibrarySheet>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  natural: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** Keeps the lines readable in a wide window. */
  panel: { maxWidth: 640, marginHorizontal: 'auto' },
  ground: {
    ...shadows.sheet,
    backgroundColor: '#fff',
    borderTopLeftRadius: radius.panel,
    borderTopRightRadius: radius.panel,
  },
});
