/*
 * Sends breadcrumbs and exceptions through the real browser library, whose transport here only
 * collects the events in a list. The list then shows what `reportingOptions` removed or dropped
 * and what `reportTexts` added.
 */
import * as Sentry from '@sentry/react';
import { reportingOptions, reportTexts } from './reporting';

test('crash reports contain no secrets and no failed connections', async () => {
  const sent: Sentry.Event[] = [];
  Sentry.init({
    ...reportingOptions({ dsn: 'https://key@localhost/1', release: 'v7', tags: {} }),
    defaultIntegrations: false,
    transport: () => ({
      async send([, items]) {
        // Each item of an envelope is a pair of header and content; only the content is kept.
        sent.push(...items.map(([, event]) => event as Sentry.Event));
        return {};
      },
      flush: async () => true,
    }),
  });
  reportTexts(Sentry);

  Sentry.addBreadcrumb({
    category: 'fetch',
    data: { url: 'https://maps/geocode?address=Rua+A&key=segredo' },
  });
  Sentry.addBreadcrumb({
    category: 'console',
    message: 'sent with Bearer segredo',
    data: { arguments: ['segredo'] },
  });
  Sentry.captureException(new TypeError('No cart at /cart?coupon=segredo'));
  // Recognised by its name, the next one by the beginning of its text. Neither is sent, nor gets a
  // text copy.
  Sentry.captureException(Object.assign(new Error('No network'), { name: 'FetchError' }));
  Sentry.captureException(new Error('fetch failed: Unable to resolve host')); // a phone's
  await Sentry.flush();

  // The TypeError arrives twice. Its plain copy comes first, because it is captured while the
  // original is still being processed.
  expect(
    sent.map(({ release, exception }) => [
      release,
      exception?.values?.[0].type,
      exception?.values?.[0].value,
    ]),
  ).toEqual([
    ['v7', 'Error', 'No cart at /cart'],
    ['v7', 'TypeError', 'No cart at /cart'],
  ]);
  expect(JSON.stringify(sent)).not.toContain('segredo');
  // The pattern puts back only its group, so "Bearer " stays, while a query disappears together
  // with its question mark.
  expect(sent[0].breadcrumbs).toMatchObject([
    { data: { url: 'https://maps/geocode' } },
    { message: 'sent with Bearer ' },
  ]);
});
