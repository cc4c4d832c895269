/*
 * Finds products by barcode, once with a camera that shows a film and once by typing. The browser
 * gets the film's path as a launch argument, so the film is written while the module loads, before
 * a test can start the browser.
 */
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base, expect } from '@playwright/test';
import { filmBarcode } from './barcodeFilm';
import { ownShop, press, reachShop } from './customer';

/** Shows a barcode that belongs to two soaps. */
const film = join(tmpdir(), `soap-${process.pid}.y4m`);
// The process id in the name keeps parallel workers from overwriting each other's film.
filmBarcode(film, '7890000002547');

const test = base.extend({
  launchOptions: [
    async ({ launchOptions }, use) => {
      // Both arguments are added to those configured already, which would be lost otherwise.
      const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), ...args] });
    },
    { scope: 'worker' },
  ],
});

test.describe('with the camera', () => {
  test.use({ permissions: ['camera'] });

  test('a barcode on a package leads to its products, without another company’s server', async ({ page }) => {
    const foreign: string[] = [];
    // Listens before the first page loads. The `||` passes over hosts such as
    // `pomarim-1a2b3c4d.localhost` and collects the others.
    page.on(
      'request',
      (request) => new URL(request.url()).hostname.endsWith('localhost') || foreign.push(request.url()),
    );
    await reachShop(page, ownShop('pomarim'), /Pomarim Palmeiras/);
    await press(page, 'Buscar produtos');
    await press(page, 'Ler o código de barras');
    await expect(page.getByText('2 Resultados')).toBeVisible();
    await page.getByTestId('backButton').last().click();
    await expect(page.getByRole('tab', { name: 'Loja', selected: true })).toBeVisible();
    expect(foreign).toEqual([]);
  });
});

// Stands outside the group above, and so runs without its permission for the camera.
test('without the camera the code can be typed', async ({ page }) => {
  await reachShop(page, ownShop('pomarim'), /Pomarim Palmeiras/);
  await press(page, 'Buscar produtos');
  await press(page, 'Ler o código de barras');
  await expect(page.getByRole('dialog', { name: 'Câmera desativada' })).toBeVisible();
  await press(page, 'Digitar o código');
  await page.getByLabel('Digite o código de barras').fill('7890000000215');
  await press(page, 'Buscar produto');
  await expect(page.getByRole('heading', { name: 'Coco seco' })).toBeVisible();
});
