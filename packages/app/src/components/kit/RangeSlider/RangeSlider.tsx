import { useRef, useState } from 'react';
import { View } from 'react-native';
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { shadows, space, touchSize } from '~/theme/tokens';
import { Text } from '../Text/Text';
import { Thumb } from './Thumb';

type Range = readonly [low: number, high: number];

interface RangeSliderProps {
  /** What is chosen, for a screen reader. */
  label: string;
  min: number;
  max: number;
  value: Range;
  onChange: (value: Range) => void;
  format?: (value: number) => string;
}

const within = (value: number, [least, most]: Range) => Math.min(Math.max(Math.round(value), least), most);

/** Chooses a part of a range in whole steps; the chosen values stand under it. */
export function RangeSlider({ label, min, max, value, onChange, format = String }: RangeSliderProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const grabbed = useRef(0);
  const [low, high] = value;
  const percentOf = (one: number) => (max > min ? (100 * (one - min)) / (max - min) : 0);

  const thumb = (end: 'from' | 'to', reach: Range, change: (to: number) => Range) => {
    const current = end === 'from' ? low : high;
    const move = (to: number) => onChange(change(within(to, reach)));
    return (
      <Thumb
        aria-label={`${label} ${translate(`accessibility.component.range_slider.${end}`)}`}
        aria-valuemin={reach[0]}
        aria-valuemax={reach[1]}
        aria-valuenow={current}
        aria-valuetext={format(current)}
        onGrab={() => (grabbed.current = current)}
        onDrag={(distance) => width && move(grabbed.current + (distance / width) * (max - min))}
        onMove={move}
        // where both stand at the end, the lower one is the one that can move
        style={[
          styles.thumb,
          { left: `${percentOf(current)}%`, zIndex: end === 'from' && low === max ? 1 : 0 },
        ]}
      >
        <View style={styles.disc} />
      </Thumb>
    );
  };

  return (
    <>
      <View style={styles.line} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={[styles.chosen, { left: `${percentOf(low)}%`, right: `${100 - percentOf(high)}%` }]} />
        {thumb('from', [min, high], (to) => [to, high])}
        {thumb('to', [low, max], (to) => [low, to])}
      </View>
      <View style={styles.values}>
        {value.map((one, place) => (
          <Text key={place} raw fontSize="md" fontWeight="600">
            {format(one)}
          </Text>
        ))}
      </View>
    </>
  );
}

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
