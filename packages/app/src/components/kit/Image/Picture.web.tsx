import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { loadWhenNear } from './loadWhenNear.web';

/**
 * The browser's own `<img>`, which loads when it comes near the visible part. React Native Web's image is used only for
 * tinted and built-in pictures: it measures each one, renders three times and loads again for each new `onError`.
 */
export function Picture({ source, resizeMode = 'cover', alt, onLoad, onError, style, ...props }: ImageProps) {
  const { uri } = Object(source);
  if (props.tintColor || typeof uri !== 'string') {
    const listeners = { onLoad, onError };
    return <Image {...props} {...listeners} source={source} resizeMode={resizeMode} style={style} />;
  }
  return (
    <View {...props} style={[styles.box, style]}>
      <img
        ref={loadWhenNear}
        loading="lazy" // must stand before `src`, which starts the loading
        src={uri}
        alt={props['aria-label'] ?? alt ?? ''}
        draggable={false}
        suppressHydrationWarning // the storefront marks pictures that have loaded
        onLoad={onLoad as Listener}
        onError={onError as Listener}
        style={{ ...fill, objectFit: fits[resizeMode] ?? 'cover' }}
      />
    </View>
  );
}

type Listener = (() => void) | undefined;

const fits: Partial<Record<string, 'contain' | 'fill' | 'scale-down'>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
