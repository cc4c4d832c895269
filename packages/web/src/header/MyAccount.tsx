/*
 * Shows the account button and, while open, a menu of links and actions that the header's context
 * supplies. Opening moves the focus to the first item, and the arrow keys move it on in a circle.
 * A press or a focus outside the frame closes the menu, as do the dismiss key and the choice of an
 * item. The listeners exist only while the menu is open.
 */
import Link from 'next/link';
import { useEffect, useRef, useState, type KeyboardEvent } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { onDismissKey } from '~/platform/dismissKey';
import type { ColorValue } from '~/theme/colors';
import type { AccountOption } from './WebHeaderProvider';

interface MyAccountProps {
  label: string;
  options: AccountOption[];
  color: ColorValue;
}

/**
 * Keys that aren't listed give undefined, so moveFocus leaves them to the browser.
 */
const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** The button with the customer's name, and the account menu that it opens. */
export function MyAccount({ label, options, color }: MyAccountProps) {
  const [isOpen, setOpen] = useState(false);
  const frame = useRef<HTMLDivElement>(null);
  const opener = useRef<HTMLButtonElement>(null);
  // Reads the items from the page at each call, so the order is the one on screen. While the menu
  // is closed the list is empty.
  const items = () => [...(frame.current?.querySelectorAll<HTMLElement>('[role=menuitem]') ?? [])];

  useEffect(() => {
    if (!isOpen) return;
    // The effect runs after the menu has been rendered, so its items can already be found.
    items()[0]?.focus();
    // The frame includes the opener. Otherwise a press on it would close the menu here, and the
    // click that follows would open it again.
    const closeFromOutside = (event: Event) =>
      frame.current?.contains(event.target as Node) || setOpen(false);
    document.addEventListener('pointerdown', closeFromOutside);
    document.addEventListener('focusin', closeFromOutside);
    const stop = onDismissKey(() => {
      setOpen(false);
      // The focused item disappears with the menu, so the focus goes back to the button and isn't
      // lost.
      opener.current?.focus();
      return true;
    });
    return () => {
      stop();
      document.removeEventListener('pointerdown', closeFromOutside);
      document.removeEventListener('focusin', closeFromOutside);
    };
  }, [isOpen]);

  function moveFocus(event: KeyboardEvent) {
    const step = steps[event.key];
    if (!step) return;
    // Keeps the arrow keys from scrolling the page.
    event.preventDefault();
    const all = items();
    const next = all.indexOf(document.activeElement as HTMLElement) + step;
    // Wraps around at both ends. With five items, down from the last gives 5 % 5 = 0, the first;
    // up from the first gives -1 % 5 = -1, which at() reads as the last.
    all.at(next % all.length)?.focus();
  }

  const ink = isOpen ? 'gray.600' : color;
  return (
    <div className="account-place">
      <div className="account" ref={frame}>
        <button
          ref={opener}
          type="button"
          aria-label={label}
          aria-haspopup="menu"
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
        >
          <AwesomeIcon icon="user" size="xl" color={ink} />
          <span className={isOpen ? undefined : 'wide-only'}>{label}</span>
          <AwesomeIcon icon={isOpen ? 'chevron-up' : 'chevron-down'} size="xs" color={ink} />
        </button>
        {isOpen ? (
          <div role="menu" aria-label={label} tabIndex={-1} onKeyDown={moveFocus}>
            {options.map((option) =>
              'link' in option ? (
                <Link
                  key={option.label}
                  role="menuitem"
                  href={option.link}
                  prefetch={false}
                  onClick={() => setOpen(false)}
                >
                  {option.label}
                </Link>
              ) : (
                <button
                  key={option.label}
                  type="button"
                  role="menuitem"
                  onClick={() => {
                    setOpen(false);
                    opener.current?.focus(); // the action's dialog returns the focus here when it closes
                    option.action();
                  }}
                >
                  {option.label}
                </button>
              ),
            )}
          </div>
        ) : null}
      </div>
    </div>
  );
}
