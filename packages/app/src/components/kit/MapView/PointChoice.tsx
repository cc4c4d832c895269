import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import type { MapHandle } from '~/platform/map/types';
import type { Position } from '~/platform/position';
import { Marker } from '~/resources/illustrations/Marker';
import { Button } from '../Button/Button';
import { isValidLocation } from './allowedArea';
import { AreaMap } from './AreaMap';

interface PointChoiceProps {
  start: Position;
  onConfirm: (point: Position) => void;
  /** Runs when the chosen point is too far from the start. The map then returns to the start. */
  onRefuse?: () => void;
  /** For a map among other content, with its button below it. Without a height, both fill the screen. */
  mapHeight?: number;
  label?: string;
}

/** Lets the customer choose a point: the pin stays in the middle, and the map moves under it. */
export function PointChoice({
  start,
  onConfirm,
  onRefuse,
  mapHeight,
  label = 'screen.address_map.confirm',
}: PointChoiceProps) {
  const map = useRef<MapHandle>(null);
  const middle = useRef(start);
  const isStill = useReducedMotion();
  const isInline = mapHeight !== undefined;

  const confirm = () => {
    if (isValidLocation(start, middle.current)) {
      onConfirm(middle.current);
    } else {
      map.current?.moveTo(start, isStill ? 0 : 500);
      onRefuse?.();
    }
  };

  return (
    <View style={!isInline && styles.filling}>
      <View style={isInline ? [styles.framed, { height: mapHeight }] : styles.filling}>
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
      </View>
      <Button
        size={isInline ? 'md' : 'lg'}
        testID="confirm"
        onPress={confirm}
        style={!isInline && styles.above}
      >
        {label}
      </Button>
    </View>
  );
}

const pinSize = 48;

const styles = StyleSheet.create({
  filling: { flex: 1 },
  framed: { marginBottom: 32, borderRadius: 8, overflow: 'hidden' },
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    marginTop: -pinSize,
    marginLeft: -pinSize / 2,
    pointerEvents: 'none',
  },
  above: { position: 'absolute', bottom: 140, width: '80%', alignSelf: 'center' },
});
