import { memo } from 'react';
import { Image } from '~/components/kit/Image/Image';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';

interface ProductImageProps {
  imageUrl?: string | null;
  /** Side of the picture's square. */
  size?: number;
  /** How large the drawing is that stands for a missing picture. */
  missingSize?: number;
}

/** A product's picture, whole, or what stands for one that is missing or fails. It is unspoken: the name is beside it. */
export const ProductImage = memo(function ProductImage({
  imageUrl,
  size = 100,
  missingSize = Math.round(size * 0.7),
}: ProductImageProps) {
  return (
    <Image
      source={{ uri: imageUrl ?? undefined }}
      aria-hidden
      testID="picture"
      resizeMode="contain"
      width={size}
      height={size}
      fallback={<ImageNotFound size={missingSize} withLabel={false} />}
    />
  );
});
