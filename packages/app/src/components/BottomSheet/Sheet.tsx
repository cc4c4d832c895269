/*
 * Puts a header, a body and a backdrop into the library's bottom sheet and decides when that sheet
 * is mounted. useSheetPhase turns `open` into isShown and hands out close, in which the header's
 * button, the dismiss key, a screen reader's escape and a finished slide to index -1 all end. With
 * snapPoints the content fills a fixed height; without them the sheet measures its content.
 */
import LibrarySheet, {
  BottomSheetBackdrop,
  BottomSheetScrollView,
  BottomSheetView,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onDismissKey } from '../../platform/dismissKey';
import type { ColorValue } from '../../theme/colors';
import { radius, shadows, space, type SpaceToken } from '../../theme/tokens';
import { Container } from '../Container/Container';
import { ModalHeader } from '../ModalHeader/ModalHeader';
import { Text, textOf } from '../Text/Text';
import { SheetDialog } from './SheetDialog';
import { useSheetPhase } from './useSheetPhase';

export type SheetProps = {
  open: boolean;
  onClose: () => void;
  children?: ReactNode;
  title?: string;
  titleColor?: ColorValue;
  description?: string;
  /** Heights where it may rest, the first one first; without them it is as high as its content. */
  snapPoints?: (string | number)[];
  /**
   * Counts only together with snapPoints; a sheet as high as its content ignores it.
   */
  scrollable?: boolean;
  /**
   * When false, a pull down, a press on the backdrop and the dismiss key no longer close the
   * sheet.
   */
  isClosable?: boolean;
  containerPx?: SpaceToken;
  onHeaderLayout?: (height: number) => void;
  skipKeyboardClose?: boolean;
  /**
   * Only a change of this value matters, not what it holds: it can call back a sheet that is
   * sliding out.
   */
  opening?: unknown;
};

/** The one sheet that slides up from the bottom; the kit's sheets are presets of it. */
export function Sheet({
  open,
  onClose,
  children,
  title,
  titleColor,
  description,
  snapPoints,
  scrollable = false,
  isClosable = true,
  containerPx = 't5',
  onHeaderLayout,
  skipKeyboardClose,
  opening,
}: SheetProps) {
  const { isShown, close } = useSheetPhase({ open, onClose, opening, skipKeyboardClose });
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const sheet = useRef<LibrarySheet>(null);
  // True from the start of a slide towards index -1 until a slide to another index starts. It is a
  // ref because nothing drawn depends on it.
  const isSlidingOut = useRef(false);

  // As an effect event it reads the current isClosable and close, so the key's listener needn't be
  // set up again when they change. It answers true even when the sheet may not close.
  const dismiss = useEffectEvent(() => {
    if (isClosable) close();
    return true;
  });
  // Listens only while the sheet is shown. What onDismissKey returns becomes the effect's cleanup,
  // which runs when the sheet hides or unmounts.
  useEffect(() => (isShown ? onDismissKey(() => dismiss()) : undefined), [isShown]);

  // A new `opening` during the slide out turns the sheet round to its first height. At any other
  // time, the first render included, the change moves nothing.
  useEffect(() => {
    if (isSlidingOut.current) sheet.current?.snapToIndex(0);
  }, [opening]);

  // Kept between renders, because a new function would be a new component type to React, which
  // would then mount the backdrop afresh. Index 0 is the first resting height and -1 is closed, so
  // the backdrop is already full at the lowest height.
  const backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={isClosable ? 'close' : 'none'}
        accessible={false}
      />
    ),
    [isClosable],
  );

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isShown) return null;

  // The height told to onHeaderLayout leaves out the vertical margins of this view.
  const header = (
    <View style={styles.header} onLayout={(event) => onHeaderLayout?.(event.nativeEvent.layout.height)}>
      <ModalHeader title={title} titleColor={titleColor} isClosable={isClosable} onClose={close} />
    </View>
  );
  // It stretches only where snapPoints give a height to fill; otherwise the content itself has to
  // set the height.
  const body = (
    <Container flex={snapPoints ? 1 : undefined} px={containerPx}>
      {description ? (
        <Text fontWeight="600" fontSize="lg" mb="t6">
          {description}
        </Text>
      ) : null}
      {children}
    </Container>
  );

  // onAnimate tells where a slide is heading as it starts, onChange where it came to rest, so
  // close waits for the end of the slide. A content-sized sheet stops below the top inset: a
  // window of 800 with an inset of 40 allows 760.
  return (
    <LibrarySheet
      ref={sheet}
      accessible={false}
      handleComponent={null}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      maxDynamicContentSize={height - insets.top}
      enablePanDownToClose={isClosable}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      backdropComponent={backdrop}
      backgroundStyle={styles.background}
      onAnimate={(_, to) => (isSlidingOut.current = to === -1)}
      onChange={(index) => index === -1 && close()}
    >
      {snapPoints ? (
        <SheetDialog label={title && textOf(title)} onDismiss={dismiss} style={styles.fill}>
          {header}
          {scrollable ? <BottomSheetScrollView>{body}</BottomSheetScrollView> : body}
        </SheetDialog>
      ) : (
        <BottomSheetView>
          <SheetDialog
            label={title && textOf(title)}
            onDismiss={dismiss}
            style={{ paddingBottom: Math.max(insets.bottom, space.t5) }}
          >
            {header}
            {body}
          </SheetDialog>
        </BottomSheetView>
      )}
    </LibrarySheet>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { marginVertical: space.t5 },
  background: {
    ...shadows.sheet,
    borderRadius: 0,
    borderTopLeftRadius: radius.panel,
    borderTopRightRadius: radius.panel,
  },
});
