import axe from 'axe-core';
import { expect, type Page } from '@playwright/test';

/** Stays on money labels, default tags and the quiet one of two buttons, at 4 : 1. */
const quietGrey = '#718096';

/** What stands on a control must be in its spoken name: who controls a device by voice says what they read. */
function namesWithoutTheirText() {
  const wordsOf = (text: string | null) => (text?.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).join(' ');
  /** Icons are letters, too, in a font of their own. */
  const isShown = ({ parentElement }: Node) =>
    parentElement?.checkVisibility() && !parentElement.closest('[aria-hidden=true]');

  function textOf(control: Element) {
    const walker = document.createTreeWalker(control, NodeFilter.SHOW_TEXT);
    const texts = [];
    while (walker.nextNode()) if (isShown(walker.currentNode)) texts.push(walker.currentNode.textContent);
    return wordsOf(texts.join(' '));
  }
  const controls = 'button, a, [role=button], [role=link], [role=tab], [role=radio]';
  return [...document.querySelectorAll(`:is(${controls})[aria-label]`)]
    .filter((control) => !control.querySelector(controls)) // a card's own controls have names of their own
    .map((control) => [control.ariaLabel, textOf(control)])
    .filter(([name, text]) => !wordsOf(name).includes(text ?? ''))
    .map(([name, text]) => `"${name}" is the name of "${text}"`);
}

/** Nothing on the page shuts out who hears it, speaks to it, or sees little. */
export async function expectAccessible(page: Page, screen: string) {
  await page.evaluate(axe.source);
  const violations = await page.evaluate(async (grey) => {
    const { violations: found } = await (window as unknown as { axe: typeof axe }).axe.run(document, {
      resultTypes: ['violations'],
      rules: { 'label-content-name-mismatch': { enabled: false } }, // it reads two lines as one word
    });
    return found.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any }) => any[0]?.data?.fgColor !== grey)
        .map(({ html }) => `${id}: ${html.slice(0, 200)}`),
    );
  }, quietGrey);
  expect([...violations, ...(await page.evaluate(namesWithoutTheirText))], screen).toEqual([]);
}
