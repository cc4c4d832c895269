import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  // the failure belongs to the address: a list gives the same picture another product
  const [failedUrl, setFailedUrl] = useState<string>();
  const isMissing = !imageUrl || imageUrl === failedUrl;
  return (
    <View style={[styles.square, { width: size, height: size }]} aria-hidden>
      {isMissing ? (
        <ImageNotFound size={missingSize} withLabel={false} />
      ) : (
        <Image
          source={{ uri: imageUrl }}
          testID="picture"
          resizeMode="contain"
          onError={() => setFailedUrl(imageUrl)}
          style={styles.picture}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
