import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsOnTop } from '~/navigation/useIsOnTop';
import { Overlay } from '~/platform/overlay';
import type { ColorValue } from '~/theme/colors';
import { space, type SpaceToken } from '~/theme/tokens';
import { Container } from '../Container/Container';
import { ModalHeader } from '../ModalHeader/ModalHeader';
import { Text, textOf } from '../Text/Text';
import { SheetScrollView } from './scrolling';
import { SlidingPanel, type SlidingPanelProps } from './SlidingPanel';
import { useSheetPhase } from './useSheetPhase';

export type SheetProps = Pick<SlidingPanelProps, 'snapPoints' | 'opening'> & {
  open: boolean;
  /** Runs once the sheet has closed, whether the customer or the caller closed it. */
  onClose: () => void;
  children?: ReactNode;
  title?: string;
  /** The spoken name of a sheet without a title. */
  label?: string;
  titleColor?: ColorValue;
  description?: string;
  scrollable?: boolean;
  /** Whether the customer can close it: by its button, a press beside it, a pull, or the back or Escape key. */
  isClosable?: boolean;
  containerPx?: SpaceToken;
  onHeaderLayout?: (height: number) => void;
  skipKeyboardClose?: boolean;
};

/**
 * The sheet that slides up from the bottom; `BottomSheet` and `ContentSheet` are presets of it. It covers the header
 * and the tabs too, but reads the contexts of the place where it is written. It hides while another screen is in front.
 */
export function Sheet({
  open,
  onClose,
  children,
  title,
  label = title,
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
  const isOnTop = useIsOnTop();
  const insets = useSafeAreaInsets();
  if (!isShown || !isOnTop) return null;

  const clearance = { paddingBottom: Math.max(insets.bottom, space.t5) };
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

  return (
    <Overlay>
      <SlidingPanel
        label={label && textOf(label)}
        snapPoints={snapPoints}
        isClosable={isClosable}
        onDismiss={close}
        opening={opening}
      >
        <View style={styles.header} onLayout={(event) => onHeaderLayout?.(event.nativeEvent.layout.height)}>
          <ModalHeader title={title} titleColor={titleColor} isClosable={isClosable} onClose={close} />
        </View>
        {scrollable ? (
          <SheetScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={clearance}>
            {body}
          </SheetScrollView>
        ) : (
          body
        )}
        {snapPoints ? null : <View style={clearance} />}
      </SlidingPanel>
    </Overlay>
  );
}

const styles = StyleSheet.create({ header: { marginVertical: space.t5 } });
