/*
 * Draws a picture from HTML once its proportions are known. They come from the `width` and
 * `height` attributes when both are above zero, and otherwise from measuring the address. Until a
 * size is there, and for an address that `isPage` refuses, nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { isPage } from '~/platform/outsideAddress';

type HtmlImageProps = { src?: string; alt?: string; width?: string; height?: string; maxWidth: number };
type Size = { width: number; height: number };

/** A picture in its own size, or smaller where it would be too wide. */
export function HtmlImage({ src = '', alt = '', width, height, maxWidth }: HtmlImageProps) {
  const isOnline = isPage(src);
  // A missing attribute becomes NaN, which fails the `> 0` test just as zero does.
  const written = { width: Number.parseFloat(width ?? ''), height: Number.parseFloat(height ?? '') };
  const [measured, setMeasured] = useState<Size>();
  const size = written.width > 0 && written.height > 0 ? written : measured;
  const isKnown = !!size;

  useEffect(() => {
    if (!isOnline || isKnown) return;
    // Drops a measurement that arrives after the picture has gone or its `src` has changed.
    let gone = false;
    Image.getSize(
      src,
      (w, h) => gone || setMeasured({ width: w, height: h }),
      () => {},
    );
    return () => {
      gone = true;
    };
  }, [src, isOnline, isKnown]);

  if (!isOnline || !size) return null;
  const shownWidth = Math.min(size.width, maxWidth);
  return (
    <Image
      source={{ uri: src }}
      aria-label={alt}
      style={{ width: shownWidth, aspectRatio: size.width / size.height }}
    />
  );
}
