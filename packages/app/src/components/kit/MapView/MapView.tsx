import { useEffect, useEffectEvent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { onDismissKey } from '~/platform/dismissKey';
import type { Position } from '~/platform/position';
import { space } from '~/theme/tokens';
import { ModalHeader } from '../ModalHeader/ModalHeader';
import { SafeAreaView } from '../SafeAreaView/SafeAreaView';
import { Spinner } from '../Spinner/Spinner';
import { textOf } from '../Text/Text';
import { PointChoice } from './PointChoice';

interface MapViewProps {
  /** Where the address is thought to be; a spinner shows until it's known. */
  coords?: Position | null;
  isOpen: boolean;
  onClose: () => void;
  /** The map stays open until its caller closes it. */
  onConfirm: (point: Position) => void;
}

/** Lets the customer put the pin exactly on their door. */
export function MapView({ coords, isOpen, onClose, onConfirm }: MapViewProps) {
  const isStill = useReducedMotion();
  // a browser's back button closes only what listens to this key
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => {
    if (isOpen) return onDismissKey(() => close());
  }, [isOpen]);
  return (
    <Modal
      visible={isOpen}
      animationType={isStill ? 'none' : 'slide'}
      onRequestClose={onClose}
      aria-label={textOf('component.map_view.title')}
    >
      <SafeAreaView backgroundColor="white">
        <View style={styles.header}>
          <ModalHeader title="component.map_view.title" onClose={onClose} />
        </View>
        {coords ? (
          // the key starts a new map for each place, without the point that was chosen before
          <PointChoice key={`${coords.lat} ${coords.lng}`} start={coords} onConfirm={onConfirm} />
        ) : (
          <Spinner size="large" style={styles.map} />
        )}
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  header: { marginVertical: space.t5 },
  map: { flex: 1 },
});
