import { readFileSync } from 'node:fs';

/**
 * Writes words as outlines. A picture inside a page can't reach the page's fonts, and a phone has none of ours,
 * so banners and logos carry the shapes of their letters. Reads the tables of a TrueType file that this takes.
 */
class Font {
  private file: Buffer;
  private tables: Record<string, number> = {};
  private unitsPerEm: number;
  private longOffsets: boolean;
  private widths: number;
  private characters = new Map<number, number>();

  constructor(path: string) {
    this.file = readFileSync(path);
    for (let i = 0; i < this.file.readUInt16BE(4); i++) {
      const entry = 12 + i * 16;
      this.tables[this.file.toString('latin1', entry, entry + 4)] = this.file.readUInt32BE(entry + 8);
    }
    this.unitsPerEm = this.file.readUInt16BE(this.tables.head + 18);
    this.longOffsets = this.file.readInt16BE(this.tables.head + 50) === 1;
    this.widths = this.file.readUInt16BE(this.tables.hhea + 34);
    this.readCharacters();
  }

  private readCharacters() {
    const { file } = this;
    const { cmap } = this.tables;
    const subtables = Array.from(
      { length: file.readUInt16BE(cmap + 2) },
      (_, i) => cmap + file.readUInt32BE(cmap + 8 + i * 8),
    );
    const at = subtables.find((start) => file.readUInt16BE(start) === 4)!;
    const segments = file.readUInt16BE(at + 6) / 2;
    for (let i = 0; i < segments; i++) {
      const last = at + 14 + i * 2;
      const first = last + segments * 2 + 2;
      const delta = first + segments * 2;
      const offset = delta + segments * 2;
      const range = file.readUInt16BE(offset);
      for (let code = file.readUInt16BE(first); code <= file.readUInt16BE(last) && code < 0xffff; code++) {
        const glyph = range
          ? file.readUInt16BE(offset + range + (code - file.readUInt16BE(first)) * 2)
          : code;
        if (glyph) this.characters.set(code, (glyph + file.readInt16BE(delta)) & 0xffff);
      }
    }
  }

  private glyphOf = (character: string) => this.characters.get(character.codePointAt(0)!) ?? 0;

  private advance = (glyph: number) =>
    this.file.readUInt16BE(this.tables.hmtx + Math.min(glyph, this.widths - 1) * 4);

  private glyphRange(glyph: number): [number, number] {
    const { loca, glyf } = this.tables;
    const offset = (index: number) =>
      this.longOffsets
        ? this.file.readUInt32BE(loca + index * 4)
        : this.file.readUInt16BE(loca + index * 2) * 2;
    return [glyf + offset(glyph), glyf + offset(glyph + 1)];
  }

  /** The closed curves of a glyph, as lists of points that lie on the curve or steer it. */
  private contours(glyph: number): { x: number; y: number; on: boolean }[][] {
    const { file } = this;
    const [start, end] = this.glyphRange(glyph);
    if (start === end) return [];
    const count = file.readInt16BE(start);
    if (count < 0) return this.composedContours(start + 10);

    const ends = Array.from({ length: count }, (_, i) => file.readUInt16BE(start + 10 + i * 2));
    let at = start + 10 + count * 2;
    at += 2 + file.readUInt16BE(at);
    const total = ends[count - 1] + 1;
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = file[at++];
      const repeats = flag & 8 ? file[at++] : 0;
      for (let i = 0; i <= repeats; i++) flags.push(flag);
    }
    const readAxis = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += flag & same ? file[at++] : -file[at++];
        else if (!(flag & same)) {
          value += file.readInt16BE(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = readAxis(2, 16);
    const ys = readAxis(4, 32);
    const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], on: (flag & 1) === 1 }));
    return ends.map((last, i) => points.slice(i ? ends[i - 1] + 1 : 0, last + 1));
  }

  /** A letter with an accent is its letter and its accent, moved into place. */
  private composedContours(start: number) {
    const { file } = this;
    const contours: ReturnType<Font['contours']> = [];
    let at = start;
    let flags: number;
    do {
      flags = file.readUInt16BE(at);
      const part = file.readUInt16BE(at + 2);
      const words = flags & 1;
      const dx = words ? file.readInt16BE(at + 4) : file.readInt8(at + 4);
      const dy = words ? file.readInt16BE(at + 6) : file.readInt8(at + 5);
      at += words ? 8 : 6;
      at += flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
      for (const contour of this.contours(part))
        contours.push(contour.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on })));
    } while (flags & 32);
    return contours;
  }

  width = (text: string, size: number, spacing = 0) =>
    [...text].reduce(
      (sum, character) => sum + (this.advance(this.glyphOf(character)) * size) / this.unitsPerEm + spacing,
      0,
    );

  /** The outline of a line of text that begins at (x, y) on its baseline. */
  outline(text: string, x: number, y: number, size: number, spacing = 0): string {
    const scale = size / this.unitsPerEm;
    let left = x;
    const parts: string[] = [];
    for (const character of text) {
      const glyph = this.glyphOf(character);
      const place = (point: { x: number; y: number }) =>
        `${(left + point.x * scale).toFixed(1)} ${(y - point.y * scale).toFixed(1)}`;
      for (const contour of this.contours(glyph)) parts.push(curve(contour, place));
      left += this.advance(glyph) * scale + spacing;
    }
    return parts.join('');
  }
}

type Point = { x: number; y: number; on: boolean };
const middle = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: true });

/** Between two steering points the curve passes through their middle. */
function curve(contour: Point[], place: (point: Point) => string): string {
  const last = contour[contour.length - 1];
  const start = contour[0].on ? contour[0] : last.on ? last : middle(contour[0], last);
  let path = `M${place(start)}`;
  let steer: Point | null = contour[0].on ? null : contour[0];
  for (const point of [...contour.slice(1), start]) {
    if (point.on) {
      path += steer ? `Q${place(steer)} ${place(point)}` : `L${place(point)}`;
      steer = null;
    } else {
      if (steer) path += `Q${place(steer)} ${place(middle(steer, point))}`;
      steer = point;
    }
  }
  return `${path}Z`;
}

const fonts = new Map<string, Font>();
const font = (name: string) => {
  const known = fonts.get(name) ?? new Font(require.resolve(`@expo-google-fonts/figtree/${name}.ttf`));
  fonts.set(name, known);
  return known;
};

export const bold = () => font('700Bold/Figtree_700Bold');
export const semibold = () => font('600SemiBold/Figtree_600SemiBold');
