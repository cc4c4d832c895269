import { memo } from 'react';
import { Image } from '~/components/kit/Image/Image';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';

interface ProductImageProps {
  imageUrl?: string | null;
  /** The picture is a square with this side. */
  size?: number;
  /** The size of the icon that replaces a missing picture. */
  missingSize?: number;
}

/** A product's picture, or an icon where there is none. Screen readers skip it, because the name is beside it. */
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
