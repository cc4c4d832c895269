import { useRef } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import type { MapHandle } from '~/platform/map/types';
import type { Position } from '~/platform/position';
import { Marker } from '~/resources/illustrations/Marker';
import { space } from '~/theme/tokens';
import { Button } from '../Button/Button';
import { ModalHeader } from '../ModalHeader/ModalHeader';
import { SafeAreaView } from '../SafeAreaView/SafeAreaView';
import { Spinner } from '../Spinner/Spinner';
import { textOf } from '../Text/Text';
import { isValidLocation } from './allowedArea';
import { AreaMap } from './AreaMap';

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
          // a new start is a new choice: nothing stays of the point chosen before
          <PointChoice key={`${coords.lat} ${coords.lng}`} start={coords} onConfirm={onConfirm} />
        ) : (
          <Spinner size="large" style={styles.map} />
        )}
      </SafeAreaView>
    </Modal>
  );
}

/** The pin stands still in the middle, and the map moves under it. */
function PointChoice({ start, onConfirm }: { start: Position; onConfirm: (point: Position) => void }) {
  const map = useRef<MapHandle>(null);
  const middle = useRef(start);
  const isStill = useReducedMotion();

  const confirm = () => {
    if (isValidLocation(start, middle.current)) onConfirm(middle.current);
    else map.current?.moveTo(start, isStill ? 0 : 500);
  };

  return (
    <View style={styles.map}>
      <AreaMap
        ref={map}
        start={start}
        onMove={(place) => {
          middle.current = place;
        }}
      />
      <View style={styles.pin}>
        <Marker size={pinSize} />
      </View>
      <Button size="lg" testID="confirm" onPress={confirm} style={styles.confirm}>
        screen.address_map.confirm
      </Button>
    </View>
  );
}

const pinSize = 48;

const styles = StyleSheet.create({
  header: { marginVertical: space.t5 },
  map: { flex: 1 },
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    marginTop: -pinSize,
    marginLeft: -pinSize / 2,
    pointerEvents: 'none',
  },
  confirm: { position: 'absolute', bottom: 140, width: '80%', alignSelf: 'center' },
});
