/**
 * A map of nowhere: pale blocks, streets and a little green. Streets follow a grid that the whole world shares, so
 * that neighbouring tiles meet.
 */
export function drawTile(zoom: number, x: number, y: number): string {
  const size = 256;
  // a street every so many pixels; each zoom level doubles the distances of the one before
  const spacing = 32 * 2 ** (((zoom % 2) + 2) % 2) * 2;
  const lines = (offset: number) =>
    Array.from({ length: size / spacing + 1 }, (_, index) => ({
      at: index * spacing,
      wide: (Math.floor((offset * size) / spacing) + index) % 4 === 0,
    }));
  const width = (wide: boolean) => (wide ? 12 : 6);
  const streets = (wide: boolean) =>
    [
      ...lines(x)
        .filter((line) => line.wide === wide)
        .map(({ at }) => `M${at} 0V${size}`),
      ...lines(y)
        .filter((line) => line.wide === wide)
        .map(({ at }) => `M0 ${at}H${size}`),
    ].join('');
  const park = (x * 7 + y * 13) % 5 === 0;
  const inset = 10;
  const block = spacing - 2 * inset;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">
    <rect width="${size}" height="${size}" fill="#EEF0EC"/>
    ${park ? `<rect x="${spacing + inset}" y="${inset}" width="${block}" height="${block}" rx="6" fill="#CFE6C8"/>` : ''}
    <path d="${streets(false)}" stroke="#fff" stroke-width="${width(false)}"/>
    <path d="${streets(true)}" stroke="#FBE3A6" stroke-width="${width(true)}"/></svg>`;
}
