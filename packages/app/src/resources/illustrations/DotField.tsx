import { StyleSheet, View } from 'react-native';
import { Circle, G, Svg } from '~/platform/svg';
import { useInks } from './drawIllustration';

/** Rings of dots: radius, size of a dot, distance between dots, and rotation. */
const rings = [
  [154, 5, 17.28, 0],
  [174, 7, 19.53, 3.2],
  [197, 10, 22.1, 0],
  [224, 13, 25.13, 3.2],
] as const;
const bright = [
  [154, 5, 138.24, 19.29],
  [174, 7, 156.24, -9.66],
  [197, 10, 353.6, 12.86],
] as const;

/** Dots around the middle of a block in the primary colour. They fill a block of any width. */
export function DotField() {
  const { dark, secondary } = useInks();
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg viewBox="0 0 390 176" preserveAspectRatio="xMidYMin slice" width="100%" height="100%">
        {[
          { ink: dark, circles: rings },
          { ink: secondary, circles: bright },
        ].map(({ ink, circles }) => (
          <G key={ink} fill="none" stroke={ink} strokeLinecap="round" transform="translate(195 78)">
            {circles.map(([radius, size, distance, turn]) => (
              <Circle
                key={radius}
                r={radius}
                strokeWidth={size}
                strokeDasharray={`0 ${distance}`}
                transform={`rotate(${turn})`}
              />
            ))}
          </G>
        ))}
      </Svg>
    </View>
  );
}
