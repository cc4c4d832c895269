/*
 * Shows a single grey box until the content has loaded, then the children.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { defaultSize, Shimmer } from '../Shimmer/Shimmer';

type ShimmerLoaderProps = {
  /** Whether the content has loaded. */
  visible?: boolean;
  width?: number;
  height?: number;
  style?: ViewStyle;
  children?: ReactNode;
};

/**
 * `style` is spread last, so a width or height in it wins over the props of that name.
 */
export const ShimmerLoader = ({
  visible,
  width = defaultSize.width,
  height = defaultSize.height,
  style,
  children,
}: ShimmerLoaderProps) => (visible ? children : <Shimmer shape={{ width, height, ...style }} />);
