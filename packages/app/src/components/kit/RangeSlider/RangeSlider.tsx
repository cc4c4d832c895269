/*
 * Draws a line with two thumbs and reports a new pair of values when one of them moves. The caller
 * owns the range: a thumb changes its place only when the new pair comes back as `value`. A drag
 * arrives as pixels from the point of the grab; the measured width of the line turns them into a
 * change of value, which `dragged` applies to the pair kept at the grab. Keys and screen readers
 * give a target value instead, which is limited here.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { shadows, space, touchSize } from '~/theme/tokens';
import { Text } from '../Text/Text';
import { dragged, within, type Range } from './dragged';
import { Thumb } from './Thumb';

interface RangeSliderProps {
  /** The spoken name of what is chosen. */
  label: string;
  min: number;
  max: number;
  value: Range;
  onChange: (value: Range) => void;
  format?: (value: number) => string;
}

/** Lets the customer choose a lowest and a highest value, in whole steps. Both show below the line. */
export function RangeSlider({ label, min, max, value, onChange, format = String }: RangeSliderProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  // A pair from outside the line is rounded and limited for display only; the caller hears of it
  // with the next move.
  const [low, high] = value.map((one) => within(one, [min, max]));
  // The distance of a drag counts from the grab, so it has to be added to the values of that
  // moment. Added to the current ones, which have already moved, it would count again with each
  // event.
  const grabbed = useRef<Range>([low, high]);
  // On a line from 5 to 45, the value 15 stands at 100 * 10 / 40 = 25%. Equal limits would divide
  // by zero, so both thumbs then stand at 0.
  const percentOf = (one: number) => (max > min ? (100 * (one - min)) / (max - min) : 0);

  const thumb = (end: 'from' | 'to') => {
    // Each thumb reaches as far as the other one, which keeps the pair in order.
    const [current, reach]: [number, Range] = end === 'from' ? [low, [min, high]] : [high, [low, max]];
    return (
      <Thumb
        aria-label={`${label} ${translate(`accessibility.component.range_slider.${end}`)}`}
        aria-valuemin={reach[0]}
        aria-valuemax={reach[1]}
        aria-valuenow={current}
        aria-valuetext={format(current)}
        onGrab={() => (grabbed.current = [low, high])}
        onDrag={(distance) => {
          const change = (distance / width) * (max - min);
          if (width) onChange(dragged(grabbed.current, end, change, [min, max]));
        }}
        onMove={(to) => onChange(end === 'from' ? [within(to, reach), high] : [low, within(to, reach)])}
        style={[styles.thumb, { left: `${percentOf(current)}%` }]}
      >
        <View style={styles.disc} />
      </Thumb>
    );
  };

  return (
    <>
      <View style={styles.line} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={[styles.chosen, { left: `${percentOf(low)}%`, right: `${100 - percentOf(high)}%` }]} />
        {thumb('from')}
        {thumb('to')}
      </View>
      <View style={styles.values}>
        {[low, high].map((one, place) => (
          <Text key={place} raw fontSize="md" fontWeight="600">
            {format(one)}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * A thumb is centred on its value, so at a limit half of its disc lies past the line. The line's
 * side margins leave room for that half.
 */
const discSize = 28;

const useStyles = makeStyles(({ colors }) => ({
  line: {
    height: 4,
    marginTop: space.t6 - space.t3,
    marginHorizontal: discSize / 2,
    borderRadius: 2,
    backgroundColor: colors.gray[200],
  },
  chosen: {
    position: 'absolute',
    height: 4,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  thumb: {
    position: 'absolute',
    top: 2 - touchSize / 2,
    width: touchSize,
    height: touchSize,
    marginLeft: -touchSize / 2,
    borderRadius: touchSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    ...shadows.card,
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  values: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 22,
  },
}));
