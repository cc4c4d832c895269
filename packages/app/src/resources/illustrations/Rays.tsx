/*
 * Draws sixteen half-transparent wedges that spread from one point, placed absolutely so that they
 * take no room in the layout.
 */
import { StyleSheet } from 'react-native';
import { Path, Svg } from '~/platform/svg';
import { useInks } from './drawIllustration';

/**
 * The same width and height as the view box, so one unit of the path is one unit of layout.
 */
const size = { width: 900, height: 1500 };

/** Rays of light from above. They belong into a block in the primary colour, which clips them. */
export function Rays() {
  const { dark } = useInks();
  return (
    <Svg viewBox="-450 -450 900 1500" {...size} style={styles.rays} aria-hidden>
      <Path
        fill={dark}
        opacity={0.45}
        d="M0 0L118 -1194 348 -1148ZM0 0L566 -1058 761 -928ZM0 0L928 -761 1058 -566ZM0 0L1148 -348 1194 -118ZM0 0L1194 118 1148 348ZM0 0L1058 566 928 761ZM0 0L761 928 566 1058ZM0 0L348 1148 118 1194ZM0 0L-118 1194 -348 1148ZM0 0L-566 1058 -761 928ZM0 0L-928 761 -1058 566ZM0 0L-1148 348 -1194 118ZM0 0L-1194 -118 -1148 -348ZM0 0L-1058 -566 -928 -761ZM0 0L-761 -928 -566 -1058ZM0 0L-348 -1148 -118 -1194Z"
      />
    </Svg>
  );
}

/**
 * The wedges meet 450 below the drawing's top edge, so a `top` of -470 puts that point 20 above
 * the parent.
 */
const styles = StyleSheet.create({
  rays: { position: 'absolute', top: -470, alignSelf: 'center' },
});
