/*
 * Draws two buttons that scroll a strip and turns each off when nothing is left on its side. The
 * hook measures the strip on its events, and the buttons take their `disabled` state from the
 * result. Both work on the node in the `strip` ref, which must be mounted by the time effects run.
 */
import { useEffect, useState, type RefObject } from 'react';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { textOf } from '../Text/Text';

/** Whether the strip can still be scrolled to either side. */
function useHiddenSlides(strip: RefObject<HTMLElement | null>) {
  // Both arrows are off until the first measurement.
  const [hidden, setHidden] = useState({ before: false, after: false });
  useEffect(() => {
    const node = strip.current!;
    const measure = () => {
      // With 1200 of content, 400 visible and 300 scrolled, 500 remain.
      const left = node.scrollWidth - node.clientWidth - node.scrollLeft;
      // Scroll positions can be fractions, so a remainder of up to one pixel counts as the end.
      const next = { before: node.scrollLeft > 1, after: left > 1 };
      // Returning the same object spares a render on scroll events that change neither side.
      setHidden((last) => (last.before === next.before && last.after === next.after ? last : next));
    };
    node.addEventListener('scroll', measure, { passive: true });
    // Measures before the first scroll, and again after the content or the window may have
    // changed.
    node.addEventListener('pointerenter', measure);
    return () => {
      node.removeEventListener('scroll', measure);
      node.removeEventListener('pointerenter', measure);
    };
  }, [strip]);
  return hidden;
}

/** Arrows for the mouse, which can't push a strip sideways. They show while the mouse is over the strip. */
export function StripArrows({ strip }: { strip: RefObject<HTMLElement | null> }) {
  const { before, after } = useHiddenSlides(strip);
  const isStill = useReducedMotion();
  const move = (direction: number) => {
    const node = strip.current!;
    // A strip 400 wide moves by 320, so a fifth of what was visible stays in view.
    node.scrollBy({ left: direction * node.clientWidth * 0.8, behavior: isStill ? 'instant' : 'smooth' });
  };
  const arrow = (name: string, icon: 'chevron-left' | 'chevron-right', direction: number, isOn: boolean) => (
    <button
      type="button"
      tabIndex={-1} // the keyboard moves through the slides themselves
      aria-label={textOf(name)}
      disabled={!isOn}
      onClick={() => move(direction)}
    >
      <AwesomeIcon icon={icon} size="lg" />
    </button>
  );
  return (
    <>
      {arrow('component.pagination.prev', 'chevron-left', -1, before)}
      {arrow('component.pagination.next', 'chevron-right', 1, after)}
    </>
  );
}
