/*
 * Paints a landscape from back to front: a faint far hill, then the trees and pines, then the
 * solid near hill. The order of the elements is their depth, as SVG has no other. The hills run
 * from x -300 to 730, far beyond the view box, and the visible overflow lets a centred picture
 * fill a page up to 1030 wide.
 */
import { StyleSheet } from 'react-native';
import { G, Path, Rect, Svg } from '~/platform/svg';
import { useInks } from './drawIllustration';

/**
 * Used for both the view box and the displayed size, so one unit of the drawing is one unit of the
 * layout.
 */
const size = { width: 430, height: 148 };

/**
 * `x` and `y` are the foot of the plant, not its middle. Scaling keeps the foot in place: a tree
 * at y 78 with scale 0.62 has its top at 78 - 58 × 0.62, about 42.
 */
interface PlantProps {
  x: number;
  y: number;
  scale?: number;
  crown: string;
  trunk: string;
}

const Tree = ({ x, y, scale = 1, crown, trunk }: PlantProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={-2.5} y={-14} width={5} height={16} rx={2} fill={trunk} />
    <Path d="M0-58c12 0 19 11 19 24 0 12-8 20-19 20s-19-8-19-20c0-13 7-24 19-24Z" fill={crown} />
  </G>
);

/**
 * The outline in the crown's own colour, with round joins, softens the triangle's corners and adds
 * 2.5 on every side.
 */
const Pine = ({ x, y, scale = 1, crown, trunk }: PlantProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={-2.5} y={-12} width={5} height={14} rx={2} fill={trunk} />
    <Path d="M0-56 18-10H-18Z" fill={crown} stroke={crown} strokeWidth={5} strokeLinejoin="round" />
  </G>
);

/** Trees on hills. The nearest hill is in the primary colour, as a background for text. */
export function Landscape() {
  // The two sets differ only in the crown; the dark ink serves as the trunk of both.
  const { primary, dark: trunk, secondary } = useInks();
  const green = { crown: primary, trunk };
  const yellow = { crown: secondary, trunk };
  return (
    <Svg viewBox={`0 0 ${size.width} ${size.height}`} {...size} style={styles.place} aria-hidden>
      <Path
        d="M-300 70C-220 130-60 116 0 78 60 40 130 40 200 66s150 22 230-18c60-30 180-16 300 30v70h-1030Z"
        fill={primary}
        opacity={0.28}
      />
      <Tree x={58} y={74} {...green} />
      <Pine x={96} y={72} scale={0.8} {...green} />
      <Tree x={130} y={78} scale={0.62} {...yellow} />
      <Tree x={306} y={82} scale={0.56} {...yellow} />
      <Tree x={344} y={78} scale={0.84} {...green} />
      <Pine x={385} y={70} scale={0.88} {...green} />
      <Path
        d="M-300 112C-220 140-70 122 0 92c70-30 140-26 215-14s150 10 215-14c65-24 180-10 300 20v64h-1030Z"
        fill={primary}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  // on a wide page the hills continue on both sides
  place: { overflow: 'visible', position: 'absolute', top: 0, alignSelf: 'center' },
});
