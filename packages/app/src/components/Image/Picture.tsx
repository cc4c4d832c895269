import { Image, View, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

const isDrawing = /\.svg(\?|$)/i;

/** How a drawing says what an image calls its `resizeMode`. */
const fits: Partial<Record<string, string>> = { contain: 'xMidYMid meet', stretch: 'none' };

/** The platform's image. A phone's own reads no SVG, in which many retailers keep their logos. */
export function Picture({ source, resizeMode = 'cover', alt, ...props }: ImageProps) {
  const uri = Object(source).uri;
  if (!isDrawing.test(uri)) return <Image {...props} source={source} resizeMode={resizeMode} alt={alt} />;
  return (
    <View accessible={Boolean(alt)} accessibilityLabel={alt} role="img" {...props}>
      <SvgUri
        uri={uri}
        width="100%"
        height="100%"
        preserveAspectRatio={fits[resizeMode] ?? 'xMidYMid slice'}
        onError={ignore}
      />
    </View>
  );
}

const ignore = () => {}; // its place stays empty, as a photo's does
