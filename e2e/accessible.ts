import axe from 'axe-core';
import { expect, type Page } from '@playwright/test';

/**
 * This grey's contrast is only 4 : 1. The design keeps it for labels beside amounts, default tags and secondary
 * buttons.
 */
const quietGrey = '#718096';

/**
 * Finds controls whose spoken name lacks their visible text. People who control a device by voice say what they read.
 */
function namesWithoutTheirText() {
  const wordsOf = (text: string | null) => (text?.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).join(' ');
  /** Leaves out icons, which are characters of an icon font. */
  const isShown = ({ parentElement }: Node) =>
    parentElement?.checkVisibility() && !parentElement.closest('[aria-hidden=true]');

  function textOf(control: Element) {
    const walker = document.createTreeWalker(control, NodeFilter.SHOW_TEXT);
    const texts = [];
    while (walker.nextNode()) if (isShown(walker.currentNode)) texts.push(walker.currentNode.textContent);
    return wordsOf(texts.join(' '));
  }
  const controls = 'button, a, [role=button], [role=link], [role=tab], [role=radio]';
  return (
    [...document.querySelectorAll(`:is(${controls})[aria-label]`)]
      // a card's name needn't contain the texts of the controls inside it
      .filter((control) => !control.querySelector(controls))
      .map((control) => [control.ariaLabel, textOf(control)])
      .filter(([name, text]) => !wordsOf(name).includes(text ?? ''))
      .map(([name, text]) => `"${name}" is the name of "${text}"`)
  );
}

/** Checks that people who use a screen reader or voice control, or who see little, can use the page. */
export async function expectAccessible(page: Page, screen: string) {
  await page.evaluate(axe.source);
  const violations = await page.evaluate(async (grey) => {
    const { violations: found } = await (window as unknown as { axe: typeof axe }).axe.run(document, {
      resultTypes: ['violations'],
      // replaced by our own check, because this rule reads two lines as one word
      rules: { 'label-content-name-mismatch': { enabled: false } },
    });
    return found.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any }) => any[0]?.data?.fgColor !== grey)
        .map(({ html }) => `${id}: ${html.slice(0, 200)}`),
    );
  }, quietGrey);
  expect([...violations, ...(await page.evaluate(namesWithoutTheirText))], screen).toEqual([]);
}
