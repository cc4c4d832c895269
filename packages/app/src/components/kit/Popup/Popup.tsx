import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { onDismissKey } from '~/platform/dismissKey';
import { PressArea } from '../Touchable/PressArea';
import type { Place, Size } from './placement';

type PopupProps = {
  isOpen: boolean;
  onClose: () => void;
  /** Computes the place of the box from its own size and the window's. */
  place: (box: Size, window: Size) => Place;
  style: ViewStyle;
  children: ReactNode;
};

/** A box above everything else; a press anywhere closes it. */
export const Popup = (props: PopupProps) => (props.isOpen ? <OpenPopup {...props} /> : null);

function OpenPopup({ onClose, place, style, children }: PopupProps) {
  const window = useWindowDimensions();
  const [box, setBox] = useState<Size>({ width: 0, height: 0 });

  // takes the back or Escape key before a sheet below can close; `onRequestClose` runs too late for that
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => onDismissKey(() => close()), []);

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <PressArea
        accessible={false}
        tabIndex={-1}
        hitSlop={0}
        dimTo={1}
        needsLook
        onPress={onClose}
        style={styles.fill}
      >
        <View
          tabIndex={-1}
          style={[styles.box, style, place(box, window)]}
          onLayout={({ nativeEvent: { layout } }) => setBox({ width: layout.width, height: layout.height })}
        >
          {children}
        </View>
      </PressArea>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // a browser focuses it when the menu opens, and would draw a ring around the window
  fill: { flex: 1, cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  box: { position: 'absolute', backgroundColor: '#fff', outlineStyle: 'solid', outlineWidth: 0 },
});
