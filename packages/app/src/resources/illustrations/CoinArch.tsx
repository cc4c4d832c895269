import { StyleSheet } from 'react-native';
import { Circle, G, Path, Svg } from '~/platform/svg';
import { useTheme } from '~/theme/ThemeContext';
import { useInks } from './drawIllustration';

/** The coins' places on the left, from the bottom to the top. The right side mirrors them. */
const half = [
  [31, 136],
  [36.8, 104.9],
  [52.7, 77.4],
  [75.4, 55.2],
  [102.5, 38.6],
  [132.1, 27],
  [163.3, 20.2],
];
const width = 390;
const places = [...half, [width / 2, 18], ...half.map(([x, y]) => [width - x, y])];

/** An arch of coins above the amount that a member has saved. The coins are grey while that is nothing. */
export function CoinArch({ isEmpty }: { isEmpty: boolean }) {
  const { secondary, onSecondary } = useInks();
  const { gray } = useTheme().colors;
  const ink = isEmpty ? gray[600] : onSecondary;
  return (
    <Svg viewBox={`0 0 ${width} 150`} width={width} height={150} style={styles.arch} aria-hidden>
      {places.map(([x, y]) => (
        <G key={x} transform={`translate(${x} ${y})`}>
          <Circle r={11} fill={isEmpty ? gray[300] : secondary} />
          <Circle r={8.5} fill="none" stroke={ink} strokeWidth={1} opacity={0.4} />
          <Path
            d="M2.4-2.2C2-3.3 1.1-3.7 0-3.7c-1.4 0-2.4.7-2.4 1.8C-2.4.6 2.5-.6 2.5 1.9 2.5 3 1.4 3.7 0 3.7-1.2 3.7-2.2 3.2-2.5 2.1M0-5.1V5.1"
            fill="none"
            stroke={ink}
            strokeWidth={1.2}
            strokeLinecap="round"
            opacity={0.75}
          />
        </G>
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  arch: { position: 'absolute', top: 0, alignSelf: 'center' },
});
