/** How much a picture is enlarged, and how far its middle has been moved from that of its frame. */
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
const largestScale = 4;

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** Moves the picture back where an edge of it would show inside the frame. */
export function insideFrame({ scale, x, y }: Look, { width, height }: Size): Look {
  const [across, down] = [width, height].map((length) => (length * (scale - 1)) / 2);
  return { scale, x: within(x, -across, across), y: within(y, -down, down) };
}

/** Enlarges the picture around a point, which stays in its place. The point counts from the frame's middle. */
export function enlarge(look: Look, factor: number, point: Point): Look {
  const scale = within(look.scale * factor, 1, largestScale);
  const ratio = scale / look.scale;
  return { scale, x: point.x - (point.x - look.x) * ratio, y: point.y - (point.y - look.y) * ratio };
}

/** The middle between one or two fingers, and how far they are apart. */
export function fingersAt(touches: readonly { pageX: number; pageY: number }[]) {
  const [first, second = first] = touches;
  return {
    count: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    apart: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}
