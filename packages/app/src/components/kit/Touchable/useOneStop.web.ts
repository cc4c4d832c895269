import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import type { PressAreaProps } from './types';

const options = ':is([role=radio], [role=tab]):not([aria-disabled=true])';
const chosen = '[aria-checked=true], [aria-selected=true]';

const optionsOf = (group: Element | null) => [...(group?.querySelectorAll<HTMLElement>(options) ?? [])];

/** Lets the tab key stop at one option only: at the given one, or else at the chosen or the first one. */
function stopAt(group: Element | null, option?: HTMLElement) {
  const all = optionsOf(group);
  const stop = option ?? all.find((one) => one.matches(chosen)) ?? all[0];
  for (const one of all) one.tabIndex = one === stop ? 0 : -1;
}

const across: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };
const arrows: Partial<Record<string, typeof across>> = {
  tab: across,
  radio: { ...across, ArrowUp: -1, ArrowDown: 1 },
};

/**
 * Makes one choice of many a single stop of the tab key, in which arrow keys move, as in the browser's own radio buttons.
 * Returns the ref for an option, and undefined for anything else.
 */
export function useOneStop({ role, disabled, actsAtOnce, ...props }: PressAreaProps) {
  const view = useRef<View>(null);
  const steps = arrows[role ?? ''];
  const isChosen = props['aria-checked'] ?? props['aria-selected'];

  useEffect(() => {
    if (!steps) return;
    const option = elementOf(view.current);
    const group = option.closest('[role=radiogroup], [role=tablist]');

    const move = (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      const all = optionsOf(group);
      const next = all.at((all.indexOf(option) + step) % all.length);
      if (!next || next === option) return;
      stopAt(group, next);
      next.focus();
      next.addEventListener('blur', () => stopAt(group), { once: true });
      if (role === 'radio' && !actsAtOnce) next.click();
    };
    stopAt(group);
    option.addEventListener('keydown', move);
    return () => {
      option.removeEventListener('keydown', move);
      stopAt(group);
    };
  }, [steps, role, isChosen, disabled, actsAtOnce]);

  return steps && view;
}
