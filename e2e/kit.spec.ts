/*
 * Drives the pages under /kit in a real browser to check how sheets, questions, form fields, a
 * radio group, foreign HTML and a pulled list answer to mouse, keyboard and touch. Each test opens
 * its own page and passes nothing on to the next. Where a test loops over a table, the rows build
 * on each other: the state that one row leaves behind is the start of the next, so rows can't be
 * reordered freely.
 */
import { expect, test } from '@playwright/test';
import { press } from './customer';

// The fixed mouse positions below count on this size, for instance x 180 as the middle of the
// width.
test.use({ viewport: { width: 360, height: 740 } });

test('a sheet takes the focus, closes in every way, and gives the focus back', async ({ page }) => {
  await page.goto('/kit/frame');
  const sheet = page.getByRole('dialog');
  const opener = page.getByRole('button', { name: 'Variação', exact: true });
  // The key doubles as the message of the expectations in the loop, so a failure tells which way
  // of closing went wrong.
  const ways: Record<string, () => Promise<void>> = {
    'its button': () => press(page, 'Fechar'),
    Escape: () => page.keyboard.press('Escape'),
    'the ground beside it': () => page.mouse.click(180, 20),
    async 'a pull'() {
      // Measured only when the pull starts, since the sheet is opened anew for each way. The
      // pointer goes from 10 to 250 pixels below the top edge in 8 moves, so the page sees a drag
      // instead of one jump.
      const { x, y } = (await sheet.boundingBox())!;
      await page.mouse.move(x + 150, y + 10);
      await page.mouse.down();
      await page.mouse.move(x + 150, y + 250, { steps: 8 });
      await page.mouse.up();
    },
  };
  for (const [way, close] of Object.entries(ways)) {
    await opener.click();
    // Waiting for the focus also makes sure that the sheet is open before it is closed.
    await expect(sheet, way).toBeFocused();
    await close();
    await expect(sheet, way).toBeHidden();
    await expect(opener, way).toBeFocused();
  }
});

test('terms stay until they are accepted, and a question is answered once', async ({ page }) => {
  await page.goto('/kit/frame');
  await press(page, 'Termos');
  // Neither Escape nor the click beside may close the terms. No expectation follows, because
  // "Aceitar" could no longer be pressed if one of them did.
  await page.keyboard.press('Escape');
  await page.mouse.click(180, 5);
  await press(page, 'Aceitar');

  await press(page, 'Pergunta');
  const question = page.getByRole('dialog', { name: 'Excluir a lista "Churrasco de domingo"?' });
  // The second click follows at once and may still hit the button while the question closes. The
  // count of one message below shows that only one answer was taken.
  await question.getByRole('button', { name: 'Excluir' }).dblclick();
  await expect(question).toBeHidden();
  await expect(page.getByText('Lista excluída')).toHaveCount(1);
});

test('a form is filled with the keyboard alone', async ({ page }) => {
  await page.goto('/kit/forms');
  // Gives Tab a starting point. From here on only keys are used, so a field that Tab can't reach
  // fails the test.
  await page.getByRole('button', { name: 'Texto a 200 %' }).first().focus();
  /** Presses Tab until the next field with this name has the focus. */
  async function reach(name: string) {
    // A label must match exactly, whereas a radio button is found by a part of its name in any
    // case.
    const field = page.getByLabel(name, { exact: true }).or(page.getByRole('radio', { name })).first();
    // Presses first and looks afterwards, so every poll moves on by one stop. If the field is
    // never met, the poll times out with the field's name as its message.
    const goOn = async () => {
      await page.keyboard.press('Tab');
      return field.evaluate((node) => node === document.activeElement);
    };
    await expect.poll(goOn, { message: name, intervals: [20] }).toBe(true);
  }
  // The rows stand in the order of the Tab key. A space switches the checkbox and "\n" presses
  // Enter, which picks an option or sends the form. With an arrow, the key comes before the text:
  // from "3x sem juros" ArrowUp moves to "2x sem juros", and Enter takes that one.
  for (const [field, text, arrow] of [
    ['E-mail', 'voce@exemplo.com'],
    ['CEP', '13101200'],
    ['Celular', '19991550101'],
    ['Troco para', '5000'],
    ['Mensagem', 'Sem cebola'],
    ['caixa de seleção: Salvar cartão', ' '],
    ['Estado', 'Minas'],
    ['Parcelas', '\n'],
    ['3x sem juros', '\n', 'ArrowUp'],
    ['Informe o código recebido', '123456'],
    ['Salvar', '\n'],
  ]) {
    await reach(field);
    if (arrow) await page.keyboard.press(arrow);
    await page.keyboard.type(text);
  }
  // The page shows the sent values as JSON. They carry the masks, so "13101200" comes back as
  // "13101-200", and "Minas" has been completed. Further keys are ignored by toMatchObject, which
  // is why the change typed in "Troco para" isn't compared.
  expect(JSON.parse((await page.getByTestId('sent').first().textContent())!)).toMatchObject({
    email: 'voce@exemplo.com',
    cep: '13101-200',
    phone: '(19) 99155-0101',
    message: 'Sem cebola',
    save: false,
    state: 'Minas Gerais',
    installments: '2x sem juros',
    code: '123456',
  });
});

test('one choice of many is one stop of the tab key, in which arrow keys move', async ({ page }) => {
  await page.goto('/kit/forms');
  const store = page.getByRole('radiogroup', { name: 'Onde fica a loja?' }).first();
  const option = (name: string) => store.getByRole('radio', { name });
  await page.getByLabel('Sua cidade').first().focus();
  // Tab only focuses "Acre" and checks nothing; arrows move and check at once. They also wrap
  // round: ArrowLeft goes from "Acre" to "Ceará", and ArrowDown from there back to "Acre".
  for (const [key, focused, isChecked] of [
    ['Tab', 'Acre', false],
    ['ArrowLeft', 'Ceará', true],
    ['ArrowDown', 'Acre', true],
    ['ArrowDown', 'Bahia', true],
  ] as const) {
    await page.keyboard.press(key);
    await expect(option(focused)).toBeFocused();
    await expect(option(focused)).toBeChecked({ checked: isChecked });
  }
  // A single Tab has to leave the whole group, and the way back has to end on the checked option,
  // "Bahia".
  await page.keyboard.press('Tab');
  await expect(store.locator(':focus')).toHaveCount(0);
  await page.keyboard.press('Shift+Tab');
  await expect(option('Bahia')).toBeFocused();
});

test('of hostile HTML only the texts are shown', async ({ page }) => {
  await page.goto('/kit/html');
  // Kept before the clicks, so that a change of the title by the shown HTML is noticed at the end.
  const title = await page.title();
  await page.getByText('Um texto comum.').first().click();
  await page.getByText('Um endereço que não abre.').first().click();
  await expect(page.locator('iframe, svg, img[src$="x"]')).toHaveCount(0);
  await expect(page).toHaveTitle(title);
});

test('a double click opens a sheet, and leaves it open', async ({ page }) => {
  await page.goto('/kit/frame');
  await page.getByRole('button', { name: 'Variação', exact: true }).dblclick();
  await press(page, 'Fechar'); // the button can't be pressed if the sheet is closing
});

test('a list is pulled down to load it again, and its pinned header stays', async ({ browser }) => {
  // Touch is settled when a context is made, so this test makes its own and closes it at the end.
  const context = await browser.newContext({ hasTouch: true, viewport: { width: 360, height: 740 } });
  const page = await context.newPage();
  await page.goto('/kit/lists');
  const list = page.getByTestId('stores').first();
  await list.scrollIntoViewIfNeeded();
  const { x, y } = (await list.boundingBox())!;
  // Playwright's touchscreen can only tap, so the drag is sent through the DevTools protocol,
  // which needs Chromium.
  const device = await context.newCDPSession(page);
  // Takes the distance from the first touch in pixels. Without it the list of points is empty, as
  // the protocol demands for touchEnd.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', down?: number) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: down === undefined ? [] : [{ x: x + 100, y: y + 100 + down }],
    });
  await touch('touchStart', 0);
  for (const down of [20, 60, 120, 160]) await touch('touchMove', down);
  await touch('touchEnd');
  await expect(page.getByLabel('Carregando').first()).toBeVisible();

  // At 900 pixels the heading "Lojas" must still be in view, while the text that scrolls with the
  // list has left it.
  await list.evaluate((node) => (node.scrollTop = 900));
  await expect(list.getByText('Lojas', { exact: true })).toBeInViewport();
  await expect(list.getByText('Todas as lojas da rede')).not.toBeInViewport();
  await context.close();
});
