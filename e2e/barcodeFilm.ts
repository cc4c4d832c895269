import { writeFileSync } from 'node:fs';

const odd = [
  '0001101',
  '0011001',
  '0010011',
  '0111101',
  '0100011',
  '0110001',
  '0101111',
  '0111011',
  '0110111',
  '0001011',
];
const inverted = (bars: string) => bars.replace(/./g, (bar) => (bar === '0' ? '1' : '0'));
const right = odd.map(inverted);
const even = right.map((bars) => [...bars].reverse().join(''));
/** The first digit isn't drawn itself: it follows from which digits of the left half use the "even" bars. */
const parities = [
  0b000000, 0b001011, 0b001101, 0b001110, 0b010011, 0b011001, 0b011100, 0b010101, 0b010110, 0b011010,
];

function barsOf(code: string) {
  const [first, ...digits] = Array.from(code, Number);
  const left = digits
    .slice(0, 6)
    .map((digit, place) => ((parities[first] >> (5 - place)) & 1 ? even : odd)[digit]);
  return `101${left.join('')}01010${digits
    .slice(6)
    .map((digit) => right[digit])
    .join('')}101`;
}

const [width, height, barWidth] = [640, 480, 4];

/** Writes a video with a single picture, an EAN-13 code on white. Chromium can show it instead of a camera. */
export function filmBarcode(file: string, code: string) {
  const bars = barsOf(code);
  const margin = (width - bars.length * barWidth) / 2;
  const light = Buffer.alloc(width * height, 235);
  for (let y = 120; y < 360; y++)
    for (let x = 0; x < bars.length * barWidth; x++)
      if (bars[Math.floor(x / barWidth)] === '1') light[y * width + margin + x] = 16;
  const colour = Buffer.alloc((width * height) / 2, 128);
  writeFileSync(
    file,
    Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F30:1 Ip A1:1 C420\nFRAME\n`), light, colour]),
  );
}
