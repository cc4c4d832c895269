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
  /** Tells that it has closed, whoever closed it. */
  onClose: () => void;
  children?: ReactNode;
  title?: string;
  /** What a screen reader calls it, where it shows no title. */
  label?: string;
  titleColor?: ColorValue;
  description?: string;
  scrollable?: boolean;
  /** By its button, the ground beside it, a pull, and the key that closes things. */
  isClosable?: boolean;
  containerPx?: SpaceToken;
  onHeaderLayout?: (height: number) => void;
  skipKeyboardClose?: boolean;
};

/**
 * The one sheet that slides up from the bottom; the kit's sheets are presets of it. It covers header and tabs too,
 * wherever it is written, and reads the contexts of that place. It shows only while its screen does.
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
