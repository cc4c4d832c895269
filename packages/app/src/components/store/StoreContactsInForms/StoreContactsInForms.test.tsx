/*
 * Checks which addresses the contact buttons open, and which buttons appear when the contacts come
 * from the configuration.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { StoreContactsInForms } from './StoreContactsInForms';

test('each contact opens the phone, WhatsApp or e-mail', async () => {
  // Keeps the test from opening real addresses, and records them.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const gateway = await openGateway();
  gateway.account('pomarim').changes.company = {
    phone: '(019) 3255-0140',
    whatsapp: '(19) 99155-0140',
    contactEmail: 'loja@exemplo.com.br',
  };
  await renderWithGateway(<StoreContactsInForms />, { gateway });

  await screen.findByText('loja@exemplo.com.br');
  // Presses the buttons in the order of the rows, which the expected addresses follow.
  for (const button of screen.getAllByRole('button')) await userEvent.press(button);
  // The phone number loses its leading 0 and gains the country code: `(019) 3255-0140` becomes
  // `+551932550140`.
  expect(open.mock.calls.flat()).toEqual([
    'tel:+551932550140',
    expect.stringMatching(/^https:\/\/wa\.me\/5519991550140\?text=./),
    'mailto:loja@exemplo.com.br',
  ]);
});

test('a club’s contacts come from its configuration, which has no WhatsApp number', async () => {
  await renderWithGateway(<StoreContactsInForms />, { account: 'girassol' });
  await screen.findByText(/@girassol/);
  // Phone and e-mail remain.
  expect(screen.getAllByRole('button')).toHaveLength(2);
});
