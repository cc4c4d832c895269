/*
 * Draws a card with a half-round notch in each side. The notches aren't cut out: they are shapes
 * in the colour of what lies behind, so `ground` must match the real background or they show as
 * patches. `Ticket` takes its colours from `useLooks` and puts `Notches` either into the
 * perforation row between `children` and `stub`, or straight into the card. They are centred in
 * whatever holds them, so the same element serves both cases.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DashedLine } from '~/components/kit/DashedLine/DashedLine';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { makeThemed, useTheme } from '~/theme/ThemeContext';
import { radius, shadows, space } from '~/theme/tokens';

const green = '#009B10';

/** "paper" is for coupons in the wallet, "active" for the active one, "offered" for what the customer can still get. */
type TicketLook = 'paper' | 'active' | 'offered';

interface TicketProps {
  look: TicketLook;
  /** The colour behind the ticket, which fills its notches. */
  ground: ColorValue;
  children: ReactNode;
  /** The part below the perforation. Without it, the notches are in the middle of the sides. */
  stub?: ReactNode;
  /**
   * Applied last, over the look. With a `stub`, keep the horizontal padding, since the
   * perforation's negative margins count on it to reach the sides. `TypeCode` changes the padding,
   * but has no stub.
   */
  style?: StyleProp<ViewStyle>;
}

/** A card that looks like a paper ticket, with notches and a perforation. */
export function Ticket({ look, ground, children, stub, style }: TicketProps) {
  const { colors } = useTheme();
  const { paper, edge, line } = useLooks()[look];
  const notches = <Notches hole={resolveColor(colors, ground)} edge={edge} />;
  return (
    <View style={[styles.ticket, paper, style]}>
      {children}
      {stub ? (
        <>
          <View style={styles.perforation}>
            <DashedLine color={line} style={styles.line} />
            {notches}
          </View>
          {stub}
        </>
      ) : (
        notches
      )}
    </View>
  );
}

interface Edge {
  color: string;
  width: number;
}

const Notches = ({ hole, edge: { color, width } }: { hole: string; edge: Edge }) => {
  // Each half circle brings its own border, except on the flat side, so that the outline runs
  // around the notch and leaves it open. For the active look, with a width of 2, `outside` is -2
  // and the notch hides that piece of the ticket's border.
  const half = { backgroundColor: hole, borderColor: color, borderWidth: width };
  // covers the ticket's own border
  const outside = -Math.max(1, width);
  return (
    <>
      <View style={[styles.edge, { left: outside }]}>
        <View style={[styles.notch, styles.left, half, { borderLeftWidth: 0 }]} />
      </View>
      <View style={[styles.edge, { right: outside }]}>
        <View style={[styles.notch, styles.right, half, { borderRightWidth: 0 }]} />
      </View>
    </>
  );
};

/**
 * `edge.color` goes straight into a style and must be a real colour, while `line` may also be a
 * name such as 'gray.300'.
 */
const useLooks = makeThemed(({ colors }) => {
  const { secondary, secondaryLight } = colors.client;
  return {
    paper: {
      paper: { ...shadows.card, backgroundColor: colors.white },
      edge: { color: colors.gray[200], width: 1 },
      line: 'gray.300',
    },
    active: {
      paper: { borderWidth: 2, borderColor: green, backgroundColor: '#F9FBF4' },
      edge: { color: green, width: 2 },
      line: green,
    },
    offered: {
      paper: {
        borderWidth: 1,
        borderColor: secondary.backgroundColor,
        backgroundColor: secondaryLight.backgroundColor,
      },
      edge: { color: secondary.backgroundColor, width: 1 },
      line: secondary.backgroundColor,
    },
  } satisfies Record<TicketLook, { paper: ViewStyle; edge: Edge; line: ColorValue }>;
});

/**
 * The diameter: each half is 10 wide and 20 high with corners of 10, and the perforation row is 20
 * high to hold it.
 */
const notch = 20;

const styles = {
  ticket: { padding: space.t4, borderRadius: radius.panel },
  perforation: {
    height: notch,
    justifyContent: 'center',
    marginVertical: space.t2,
    marginHorizontal: -space.t4,
  },
  line: { marginHorizontal: space.t4 + space['t1/2'] },
  edge: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  notch: { width: notch / 2, height: notch },
  left: { borderTopRightRadius: notch / 2, borderBottomRightRadius: notch / 2 },
  right: { borderTopLeftRadius: notch / 2, borderBottomLeftRadius: notch / 2 },
} as const satisfies Record<string, ViewStyle>;
