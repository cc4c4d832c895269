import { Path, Svg } from '~/platform/svg';
import { useInks } from './drawIllustration';

/** The lengths of the written lines, from the top. */
const lines = [30, 21, 25.5, 30, 21, 30];
export const mostLines = lines.length;

/** A shopping pad with a line for each item, up to `mostLines`. */
export function Pad({ items }: { items: number }) {
  const { primary, paleSecondary, onPaleSecondary } = useInks();
  const written = lines.slice(0, items).map((length, index) => `M10 ${21 + index * 6}h${length - 2}`);
  return (
    <Svg viewBox="0 0 48 60" width={48} height={60} aria-hidden>
      <Path fill={paleSecondary} d="M0 13h48v41a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6z" />
      <Path fill={primary} d="M0 13V6a6 6 0 0 1 6-6h36a6 6 0 0 1 6 6v7z" />
      <Path
        d="M5.6 6.5H43"
        stroke={paleSecondary}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="0 9.2"
      />
      {items > 0 && (
        <Path
          d={written.join('')}
          stroke={onPaleSecondary}
          strokeWidth={2}
          strokeLinecap="round"
          opacity={0.5}
        />
      )}
    </Svg>
  );
}
