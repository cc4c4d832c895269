/** The size at which a picture fits the largest height and width. A `maxWidth` of 0 means no limit. */
export function imageDimension(width: number, height: number, maxHeight: number, maxWidth: number) {
  const ratio = width / height;
  const shownHeight = Math.min(maxHeight, height);
  const shownWidth = shownHeight * ratio;

  return maxWidth > 0 && shownWidth > maxWidth
    ? { width: maxWidth, height: maxWidth / ratio }
    : { width: shownWidth, height: shownHeight };
}

const shimmer = (w: number | string, h: number | string) => `
<svg width="${w}" height="${h}" version="1.1" xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink">
  <defs>
    <linearGradient id="g">
      <stop stop-color="#edeef1" offset="20%" />
      <stop stop-color="#f6f7f8" offset="50%" />
      <stop stop-color="#edeef1" offset="70%" />
    </linearGradient>
  </defs>
  <rect width="${w}" height="${h}" fill="#edeef1" />
  <rect id="r" width="${w}" height="${h}" fill="url(#g)" />
  <animate xlink:href="#r" attributeName="x" from="-${w}" to="${w}" dur="1s" repeatCount="indefinite" />
</svg>`;

/** The placeholder for a web picture that is loading: a grey box with a moving band of light, as a data address. */
export const shimmerWebImage = ({
  w = '100%',
  h = '100%',
}: { w?: number | string; h?: number | string } = {}): string =>
  `data:image/svg+xml;base64,${btoa(shimmer(w, h).trim())}`;
