import { useCallback, useEffect, useRef } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

const isDrawing = /\.svg(\?|$)/i;

/** The SVG's `preserveAspectRatio` for a `resizeMode`. */
const fits: Partial<Record<string, string>> = { contain: 'xMidYMid meet', stretch: 'none' };

/** The phone's own image, or an SVG drawing: many retailers' logos are SVG files, which the phone's image can't show. */
export const Picture = ({ resizeMode = 'cover', ...props }: ImageProps) => {
  const Kind = isDrawing.test(Object(props.source).uri) ? Drawing : Image;
  return <Kind {...props} resizeMode={resizeMode} />;
};

function Drawing({ source, resizeMode = 'cover', alt, onError, style, ...props }: ImageProps) {
  const listener = useRef(onError);
  useEffect(() => {
    listener.current = onError;
  });
  // `SvgUri` loads the drawing again whenever its `onError` changes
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

/** Cuts the drawing off at round corners, as the phone does with a photo. */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
