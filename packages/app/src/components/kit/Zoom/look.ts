/** How near one looks at a picture, and how far its middle has been moved from that of its frame. */
export interface Look {
  scale: number;
  x: number;
  y: number;
}

interface Point {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

export const wholePicture: Look = { scale: 1, x: 0, y: 0 };
const nearest = 4;

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** No edge of the picture comes into its frame. */
export function insideFrame({ scale, x, y }: Look, { width, height }: Size): Look {
  const [across, down] = [width, height].map((length) => (length * (scale - 1)) / 2);
  return { scale, x: within(x, -across, across), y: within(y, -down, down) };
}

/** So many times nearer. What lies at the point, counted from the frame's middle, stays there. */
export function nearer(look: Look, factor: number, point: Point): Look {
  const scale = within(look.scale * factor, 1, nearest);
  const ratio = scale / look.scale;
  return { scale, x: point.x - (point.x - look.x) * ratio, y: point.y - (point.y - look.y) * ratio };
}

/** Where one or two fingers are: their middle, and how far they stand apart. */
export function fingersAt(touches: readonly { pageX: number; pageY: number }[]) {
  const [first, second = first] = touches;
  return {
    count: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    apart: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}
