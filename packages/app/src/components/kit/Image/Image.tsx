import type { ImageProps as NativeImageProps, ImageStyle } from 'react-native';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { Picture } from './Picture';

export type ImageProps = Omit<NativeImageProps, 'width' | 'height'> &
  StyleProps<'flex' | 'size' | 'color' | 'spacing' | 'position'>;

const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'spacing', 'position');

/** The platform's image with style props. */
export function Image({ style, ...props }: ImageProps) {
  const { style: own, rest } = splitStyleProps(props, useTheme());
  return <Picture {...rest} style={[style, own as ImageStyle]} />;
}
