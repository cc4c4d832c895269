import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageProps as NativeImageProps, type ImageStyle } from 'react-native';
import { NotFound } from '~/resources/illustrations/NotFound';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { Picture } from './Picture';

export type ImageProps = Omit<NativeImageProps, 'width' | 'height'> &
  StyleProps<'flex' | 'size' | 'color' | 'spacing' | 'position'> & {
    /** Shown where the picture has no address or can't be loaded. */
    fallback?: ReactNode;
  };

const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'spacing', 'position');

/** The platform's image with style props and a fallback. */
export function Image({ style, fallback = <Missing />, onLoad, onError, onLoadEnd, ...props }: ImageProps) {
  const { style: own, rest } = splitStyleProps(props, useTheme());
  // the address that couldn't be loaded: a list reuses this component for the pictures of other rows
  const [failedUri, setFailedUri] = useState<string>();
  const { uri } = Object(rest.source);

  if (typeof rest.source === 'object' && (!uri || uri === failedUri)) {
    const name = rest['aria-label'] ?? rest.alt;
    return (
      <View
        {...(name ? { role: 'img', 'aria-label': name } : { 'aria-hidden': true })}
        style={[styles.box, style, own]}
      >
        {fallback}
      </View>
    );
  }
  return (
    <Picture
      {...rest}
      onLoad={(event) => {
        onLoad?.(event);
        onLoadEnd?.();
      }}
      onError={(event) => {
        setFailedUri(uri);
        onError?.(event);
        onLoadEnd?.();
      }}
      style={[style, own as ImageStyle]}
    />
  );
}

const Missing = () => <NotFound width="70%" height="70%" aria-hidden />;

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
