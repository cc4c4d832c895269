import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

const isDrawing = /\.svg(\?|$)/i;

/** The SVG's `preserveAspectRatio` for a `resizeMode`. */
const fits: Partial<Record<string, string>> = { contain: 'xMidYMid meet', stretch: 'none' };

/** The phone's own image, or an SVG drawing: many retailers' logos are SVG files, which the phone's image can't show. */
export function Picture({ resizeMode = 'cover', ...props }: ImageProps) {
  const { uri } = Object(props.source);
  // a list gives this component other pictures; the answer to an earlier address must not show then
  if (isDrawing.test(uri)) return <Drawing key={uri} {...props} resizeMode={resizeMode} />;
  return <Image {...props} resizeMode={resizeMode} />;
}

type Listener = (() => void) | undefined;

function Drawing({ source, resizeMode = 'cover', alt, onLoad, onError, style, ...props }: ImageProps) {
  const latest = useRef({ onLoad, onError });
  useEffect(() => {
    latest.current = { onLoad, onError };
  });
  // `SvgUri` loads the drawing again whenever one of its listeners changes
  const [listeners] = useState(() => ({
    onLoad: () => (latest.current.onLoad as Listener)?.(),
    onError: () => (latest.current.onError as Listener)?.(),
  }));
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
        {...listeners}
      />
    </View>
  );
}

/** Cuts the drawing off at round corners, as the phone does with a photo. */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
