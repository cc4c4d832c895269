/*
 * Checks the contact and job forms in two ways: the schema alone against a table of single
 * changes, and the rendered screens against a gateway whose data, errors and lost answers the
 * tests control. The screen tests prepare the account first, then log in and render, since the
 * form takes its known fields from that record. What went out is read back from the requests the
 * gateway has recorded.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as v from 'valibot';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { ME_QUERY } from '~/graphql/consumer/me';
import { pickDocument } from '~/platform/pickDocument';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { messageSchema } from './messageSchema';
import { ContactUs, WorkUs } from './StoreForm';

jest.mock('~/platform/pickDocument');

/**
 * Valid as it stands when no file is needed; each row of the table below changes one field of it.
 */
const message = {
  name: 'Rita Campos',
  documentNo: '',
  email: 'rita@exemplo.com.br',
  subject: 'Pão',
  message: 'Tem pão sem glúten?',
  file: { name: '', base64: '' },
};

// The long name has 2 × 51 = 102 characters, over the limit of 100. It holds digits as well, but
// the length is checked first, so that error is the one expected. The rows with 5000 and 5001
// characters mark both sides of the message's limit.
test.each([
  [{}, undefined],
  [{ name: '' }, 'name.validation.required'],
  [{ name: 'R2'.repeat(51) }, 'name.validation.max'],
  [{ name: 'Padaria 7' }, 'name.validation.regex'],
  [{ documentNo: '529.982.247-25' }, undefined],
  [{ documentNo: '11.222.333/0001-8' }, 'document_no.validation.error'],
  [{ email: '' }, 'email.validation.error'],
  [{ subject: 'a'.repeat(101) }, 'subject.validation.max'],
  [{ message: 'a'.repeat(5000) }, undefined],
  [{ message: 'a'.repeat(5001) }, 'message.validation.max'],
])('a message with %j gives the error %s', (change, fault) => {
  const { issues } = v.safeParse(messageSchema({ needsFile: false, known: {} }), { ...message, ...change });
  // The schema's messages are text keys, so what follows `form.` names the broken rule. Without
  // issues the chain gives undefined, which the valid rows expect.
  expect(issues?.[0].message.split('form.')[1]).toBe(fault);
});

let gateway: Gateway;
beforeEach(async () => void (gateway = await openGateway()));

const type = async (label: string, text: string) =>
  userEvent.paste(await screen.findByLabelText(label), text);
/**
 * Looks for an enabled button, and so waits until the form has become valid or the last sending is
 * over.
 */
const send = async () =>
  userEvent.press(await screen.findByRole('button', { name: 'Enviar', disabled: false }));
const sent = () =>
  gateway.control.requests({ operation: 'SendEmailToTheCompany' }).map((one) => one.variables);

test('a company’s known data can’t be changed, and it adds the missing e-mail', async () => {
  const bakery = gateway.account('pomarim').consumers.find(({ id }) => id === 'padaria-ipe')!;
  // As typed input this name would break the rule for names, as "Padaria 7" does in the table; it
  // has to pass here because it comes from the record.
  Object.assign(bakery, { name: 'Padaria 7 & Cia.', email: null });
  await logInAs(bakery.documentNo);
  await renderWithGateway(<ContactUs />, { gateway });

  expect(await screen.findByDisplayValue('Padaria 7 & Cia.')).toHaveProp('editable', false);
  await type('E-mail', 'padaria@exemplo.com.br');
  await type('Assunto', 'Pão');
  await type('Mensagem', 'Quantos pães?');
  gateway.control.next({ operation: 'SendEmailToTheCompany', error: { message: 'Fora do ar' } });
  await send();
  await screen.findByText(/Ocorreu um erro ao enviar/);
  gateway.control.next({ operation: 'SendEmailToTheCompany', lose: true });
  await send();
  await screen.findByText(/a mensagem pode ter chegado/);
  // Nothing is typed again between the attempts: the form is cleared only after a success.
  await send();
  await screen.findByText('Mensagem enviada com sucesso!');
  expect(sent()[1]).toMatchObject({
    name: 'Padaria 7 & Cia.',
    documentNo: '11.222.333/0001-81',
    email: 'padaria@exemplo.com.br',
    storeId: '',
    fileName: '',
    fileBase64: '',
    typeMessage: 'CONTACT_US',
  });
  await waitFor(() => expect(screen.getByLabelText('Assunto')).toHaveDisplayValue(''));
  expect(screen.getByDisplayValue('Padaria 7 & Cia.')).toBeOnTheScreen();
});

test('an e-mail that comes after the form goes out with the message', async () => {
  const maria = gateway.account('pomarim').consumers[0];
  const { email } = maria;
  maria.email = null;
  await logInAs(maria.documentNo);
  await renderWithGateway(<ContactUs />, { gateway });
  await type('Assunto', 'Pão');
  // The e-mail returns to the record once the subject is typed. The query past the cache then
  // brings it to the open form, which must fill it in and keep "Pão".
  maria.email = email;
  await act(() => client.query({ query: ME_QUERY, fetchPolicy: 'network-only' }));
  await type('Mensagem', 'Tem pão sem glúten?');
  await send();
  await screen.findByText('Mensagem enviada com sucesso!');
  expect(sent()[0]).toMatchObject({ email, subject: 'Pão' });
});

test('a guest who wants to work there sends a résumé', async () => {
  await renderWithGateway(<WorkUs />, { gateway });
  await type('Nome', 'Rita Campos');
  await type('E-mail', 'rita@exemplo.com.br');
  await type('Assunto', 'Padeira');
  await type('Mensagem', 'Faço pão há dez anos.');
  // All the required texts are there, so only the missing file still holds the button back.
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();

  jest.mocked(pickDocument).mockResolvedValue({ name: 'rita.pdf', size: 4, readBase64: async () => 'JVBE' });
  await userEvent.press(screen.getByRole('button', { name: /^Anexo/ }));
  await send();
  await screen.findByText('Mensagem enviada com sucesso!');
  expect(sent()[0]).toMatchObject({
    documentNo: '',
    fileName: 'rita.pdf',
    fileBase64: 'data:image;base64,JVBE',
    typeMessage: 'WORK_WITH_US',
  });
});
