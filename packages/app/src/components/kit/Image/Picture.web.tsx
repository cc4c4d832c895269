import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { loadWhenNear } from './loadWhenNear.web';

/**
 * The browser's own image in a view: it loads when it comes near, and draws by itself. React Native Web's measures
 * each picture, draws it three times and loads it again with each new `onError`; it stays for what is to be tinted.
 */
export function Picture({ source, resizeMode = 'cover', alt, onError, style, ...props }: ImageProps) {
  const { uri } = Object(source);
  if (props.tintColor || typeof uri !== 'string') {
    return <Image {...props} source={source} resizeMode={resizeMode} onError={onError} style={style} />;
  }
  return (
    <View {...props} style={[styles.box, style]}>
      <img
        ref={loadWhenNear}
        loading="lazy" // before the address, which begins the loading
        src={uri}
        alt={props['aria-label'] ?? alt ?? ''}
        draggable={false}
        onError={onError as (() => void) | undefined}
        style={{ ...fill, objectFit: fits[resizeMode] ?? 'cover' }}
      />
    </View>
  );
}

const fits: Partial<Record<string, 'contain' | 'fill' | 'scale-down'>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
