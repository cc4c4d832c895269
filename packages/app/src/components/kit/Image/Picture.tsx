import { useCallback, useEffect, useRef } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

const isDrawing = /\.svg(\?|$)/i;

/** How a drawing says what an image calls its `resizeMode`. */
const fits: Partial<Record<string, string>> = { contain: 'xMidYMid meet', stretch: 'none' };

/** The platform's image. A phone's own reads no SVG, in which many retailers keep their logos. */
export const Picture = ({ resizeMode = 'cover', ...props }: ImageProps) => {
  const Kind = isDrawing.test(Object(props.source).uri) ? Drawing : Image;
  return <Kind {...props} resizeMode={resizeMode} />;
};

function Drawing({ source, resizeMode = 'cover', alt, onError, style, ...props }: ImageProps) {
  const listener = useRef(onError);
  useEffect(() => {
    listener.current = onError;
  });
  // with another listener the drawing would be loaded again
  const tell = useCallback(() => (listener.current as (() => void) | undefined)?.(), []);
  return (
    <View
      accessible={Boolean(alt)}
      accessibilityLabel={alt}
      role="img"
      {...props}
      style={[styles.frame, style]}
    >
      <SvgUri
        uri={Object(source).uri}
        width="100%"
        height="100%"
        preserveAspectRatio={fits[resizeMode] ?? 'xMidYMid slice'}
        onError={tell}
      />
    </View>
  );
}

/** Rounds the drawing's corners with its own, as a photo's are. */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
