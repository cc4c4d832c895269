import { StyleSheet } from 'react-native';
import { Circle, G, Path, Svg } from '~/platform/svg';
import { useInks, type Inks } from './drawIllustration';

const size = { width: 390, height: 290 };

/** The small coins: x, y, rotation, and the scale of width and height. */
const small = [
  [52, 58, -20, 1, 1],
  [340, 84, 24, 1.3, 1.3],
  [36, 196, 30, 0.8, 1],
  [352, 214, -14, 0.7, 0.7],
  [292, 20, -30, 0.62, 0.62],
  [86, 252, 12, 1.2, 1.2],
] as const;

const Coin = ({ secondary, onSecondary }: Inks) => (
  <>
    <Circle r={16} fill={secondary} />
    <G fill="none" stroke={onSecondary}>
      <Circle r={11} strokeWidth={1.5} opacity={0.45} />
      <Path
        d="M2.8-2.3C2.4-3.8-2.8-4.2-2.8-1.8-2.8.6 2.8-.6 2.8 1.8 2.8 4.2-2.4 3.8-2.8 2.3M0-5.8V-3.5M0 3.5V5.8"
        strokeWidth={1.7}
        strokeLinecap="round"
        opacity={0.75}
      />
    </G>
  </>
);

/**
 * One big coin as a background for text, among small ones. It belongs into a block in the primary colour, which clips
 * it.
 */
export function CashbackCoins() {
  const inks = useInks();
  return (
    <Svg viewBox={`0 0 ${size.width} ${size.height}`} {...size} style={styles.coins} aria-hidden>
      <Circle cx={195} cy={138} r={130} fill={inks.dark} />
      <G fill="none" stroke={inks.primary} opacity={0.7}>
        <Circle cx={195} cy={138} r={124} strokeWidth={6} strokeDasharray="3 6" />
        <Circle cx={195} cy={138} r={112} strokeWidth={2} />
      </G>
      {small.map(([x, y, turn, across, down]) => (
        <G key={x} transform={`translate(${x} ${y}) rotate(${turn}) scale(${across} ${down})`}>
          <Coin {...inks} />
        </G>
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  coins: { position: 'absolute', top: 0, alignSelf: 'center' },
});
