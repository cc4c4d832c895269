import { useState } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

interface SlideWidth {
  /** Props for the view around the strip. */
  frame: Pick<ViewProps, 'onLayout' | 'style'>;
  /** Undefined where each slide has its own width, null until the strip has been measured. */
  width: ViewStyle['width'] | null;
}

/** The width at which `slidesPerView` slides fill the strip. */
export function useSlideWidth(slidesPerView?: number): SlideWidth {
  const [stripWidth, setStripWidth] = useState(0);
  if (!slidesPerView) return { frame: {}, width: undefined };
  return {
    // behind another screen the strip can measure 0: the slides then keep their last width
    frame: { onLayout: ({ nativeEvent }) => setStripWidth(nativeEvent.layout.width || stripWidth) },
    width: stripWidth ? stripWidth / slidesPerView : null,
  };
}
