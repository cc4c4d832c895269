import { useState } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

interface SlideWidth {
  /** For the view around the strip. */
  frame: Pick<ViewProps, 'onLayout' | 'style'>;
  /** Undefined where each slide has its own, null until it is known. */
  width: ViewStyle['width'] | null;
}

/** The width of slides that share their strip's. */
export function useSlideWidth(slidesPerView?: number): SlideWidth {
  const [stripWidth, setStripWidth] = useState(0);
  if (!slidesPerView) return { frame: {}, width: undefined };
  return {
    // behind another screen it can have no width, and its slides wait there as they are
    frame: { onLayout: ({ nativeEvent }) => setStripWidth(nativeEvent.layout.width || stripWidth) },
    width: stripWidth ? stripWidth / slidesPerView : null,
  };
}
