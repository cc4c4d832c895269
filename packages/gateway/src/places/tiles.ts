const size = 256;

/**
 * The streets of a column or row of tiles. They are the same in the whole column or row, so that streets continue on
 * the next tile.
 */
const streetsAt = (index: number) =>
  [34, 100, 168, 222].map((place, order) => ({
    at: place + ((index * 37 + order * 61) % 23) - 11,
    wide: (index + order) % 5 === 0,
  }));

type Street = ReturnType<typeof streetsAt>[number];

/** Draws a tile of an invented map, with blocks and streets, some parks, an avenue and a stream. */
export function drawTile(x: number, y: number): string {
  const columns = streetsAt(x);
  const rows = streetsAt(y);
  const paths = (wanted: (street: Street) => boolean) =>
    [
      ...columns.filter(wanted).map(({ at }) => `M${at} 0V${size}`),
      ...rows.filter(wanted).map(({ at }) => `M0 ${at}H${size}`),
    ].join('');
  // the avenue runs diagonally through every third tile, and cuts the corners of the neighbouring tiles
  const beside = [0, size, -size][(((x - y) % 3) + 3) % 3];
  const avenue = `M-20 ${beside - 20}L${size + 20} ${beside + size + 20}`;
  const park =
    (x * 7 + y * 5) % 4 === 0
      ? `<path d="M${columns[0].at} ${rows[1].at}H${columns[2].at}V${rows[2].at}H${columns[0].at}Z" fill="#CFE6C8"/>`
      : '';
  const stream =
    x % 6 === 2
      ? `<path d="M134 0C178 70 92 170 134 ${size}" stroke="#B9DDF4" stroke-width="16" stroke-linecap="square" fill="none"/>`
      : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">
    <rect width="${size}" height="${size}" fill="#EEF0EC"/>${park}${stream}
    <path d="${paths(({ wide }) => !wide)}" stroke="#fff" stroke-width="7"/>
    <path d="${paths(({ wide }) => wide)}${avenue}" stroke="#F7DDA0" stroke-width="13"/>
    <path d="${paths(({ wide }) => wide)}${avenue}" stroke="#FFF1CC" stroke-width="9"/></svg>`;
}
