import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { Frame } from './placement';

/** The first measurement arrives within this time. */
const measureTime = 32;

/** Opens a popup beside the view that holds `ref`. */
export function useAnchor() {
  const ref = useRef<View>(null);
  const [frame, setFrame] = useState<Frame | null>(null);
  const [isOpen, setOpen] = useState(false);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);

  const open = () => {
    ref.current?.measure((_x, _y, width, height, x, y) => setFrame({ x, y, width, height }));
    if (frame) setOpen(true);
    else opening.current = setTimeout(() => setOpen(true), measureTime);
  };
  return { ref, frame, isOpen, open, close: () => setOpen(false) };
}
