/*
 * Drives the consumer form through its real fields and hook against a test gateway. `Host` joins
 * the two with a submit button, and `onValid` records the person that comes out of validation. The
 * tests steer the gateway's answers to the e-mail check by holding or failing them, then look at
 * the button, the messages and the recorded values.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { Button } from '~/components/kit/Button/Button';
import { updateConsumer } from '~/contexts/session/profile';
import * as platform from '~/platform/channel';
import type { Person } from '~/rules/personSchema';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { ConsumerFields } from './ConsumerFields';
import { useConsumerForm } from './useConsumerForm';

const onValid = jest.fn<void, [Person]>();

/**
 * Takes the hook's own options as props, so a test can change the document or the e-mail of a
 * mounted form by rendering it again. The button is disabled and busy by the same flags that a
 * real screen would read from the form.
 */
function Host(props: Parameters<typeof useConsumerForm>[0]) {
  const form = useConsumerForm(props);
  return (
    <>
      <ConsumerFields form={form} />
      <Button disabled={!form.isValid} loading={form.isSubmitting} onPress={form.handleSubmit(onValid)}>
        Avançar
      </Button>
    </>
  );
}

let gateway: Gateway;
// The mock is shared by the whole file, so its calls are cleared before each test. The new gateway
// keeps the counted requests and any prepared answers from carrying over.
beforeEach(async () => {
  onValid.mockClear();
  gateway = await openGateway();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Replaces the field's text in one change instead of key by key, so an address isn't seen half
 * typed.
 */
const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  await userEvent.clear(field);
  await userEvent.paste(field, text);
};
/**
 * Waits for the button in the given state: `disabled: false` holds a press back until the form is
 * valid, `busy: false` until submitting has ended.
 */
const next = (state = {}) => screen.findByRole('button', { name: 'Avançar', ...state });
const checks = () => gateway.control.requests({ operation: 'CheckConsumerHasLoginAndPassword' });

/**
 * The date is typed as bare digits, 05031990, and the field's mask reads it as 5 March 1990. The
 * e-mail comes last, so the outcome of its check decides whether the form is complete.
 */
async function fillIn(email: string) {
  await type('Nome completo', 'Rita Campos');
  await type('Data de nascimento', '05031990');
  await type('Celular (WhatsApp)', '19991550707');
  await type('E-mail', email);
}

test('a new customer goes on with an e-mail that nobody else logs in with', async () => {
  await renderWithGateway(<Host document="12345678909" />, { gateway });
  expect(await screen.findByDisplayValue('123.456.789-09')).toBeOnTheScreen();
  await fillIn('maria@exemplo.com.br');
  expect(await screen.findByText('Este e-mail já está sendo utilizado.')).toBeOnTheScreen();
  // The other fields are filled in, so it is the refused e-mail that keeps the button disabled.
  expect(await next()).toBeDisabled();

  // the answer about the first e-mail comes only after the second one was typed
  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', hold: true });
  await type('E-mail', 'joao@exemplo.com.br');
  // The second check must have reached the gateway before the text changes again. Otherwise the
  // held answer could go to the third address.
  await waitFor(() => expect(checks()).toHaveLength(2));
  await type('E-mail', 'rita@exemplo.com.br');
  // Lets the late answer about the second address in, while the field already holds the third.
  gateway.control.release();
  await userEvent.press(await next({ disabled: false }));
  await waitFor(() => expect(onValid).toHaveBeenCalledTimes(1));
  // Months count from 0 in `Date`, so 2 is March. Nobody touched the gender, which keeps the new
  // customer's default, `U`.
  expect(onValid.mock.calls[0][0]).toMatchObject({
    cpf: '123.456.789-09',
    birthDate: new Date(1990, 2, 5),
    email: 'rita@exemplo.com.br',
    gender: 'U',
  });
});

test.each([
  ['app', 'Fora do ar'],
  ['web', /^Um erro inesperado aconteceu/],
] as const)(
  'in the %s, a check of the e-mail that fails doesn’t lock the button',
  async (channel, message) => {
    // `restoreAllMocks` puts the channel back after the test. The app shows the gateway's own
    // message, the web a general one.
    jest.replaceProperty(platform, 'channel', channel);
    jest.spyOn(console, 'warn').mockImplementation();
    const failure = { operation: 'CheckConsumerHasLoginAndPassword', error: { message: 'Fora do ar' } };
    await renderWithGateway(<Host document="12345678909" />, { gateway });
    // Two checks fail. The button can still be pressed in between, and a later check gets the
    // gateway's ordinary answer that the address is taken.
    gateway.control.next({ ...failure, times: 2 });
    await fillIn('maria@exemplo.com.br');
    await userEvent.press(await next({ disabled: false }));
    expect(await screen.findByText(message)).toBeOnTheScreen();
    await userEvent.press(await next({ busy: false }));
    expect(await screen.findByText('Este e-mail já está sendo utilizado.')).toBeOnTheScreen();
    expect(onValid).not.toHaveBeenCalled();
  },
);

test('the document decides between a person’s and a company’s fields, and the login’s e-mail can’t be changed', async () => {
  const { rerender } = await renderWithGateway(<Host email="nova@exemplo.com.br" emailIsDisabled />, {
    gateway,
  });
  // Typing a name makes the form dirty before the document arrives. The CNPJ then has to be set as
  // a single value, because the form is reset only while it is untouched.
  await type('Nome completo', 'Rita Campos');
  // The document has 14 digits, more than the 11 of a CPF, so the form turns into a company's.
  await rerender(<Host document="11.444.777/0001-61" email="nova@exemplo.com.br" emailIsDisabled />);
  expect(await screen.findByDisplayValue('11.444.777/0001-61')).toBeOnTheScreen();
  expect(screen.getByLabelText('E-mail')).toHaveProp('editable', false);
  await type('Razão social', 'Quitanda da Rita');
  await type('Celular', '19991550707');
  await userEvent.press(await next({ disabled: false }));
  await waitFor(() => expect(onValid).toHaveBeenCalledTimes(1));
  // The state registration was left empty and comes out as null.
  expect(onValid.mock.calls[0][0]).toMatchObject({
    cnpj: '11.444.777/0001-61',
    email: 'nova@exemplo.com.br',
    stateRegistration: null,
  });
});

test('a customer’s own e-mail isn’t checked, and what they type isn’t overwritten', async () => {
  await logInAs();
  await renderWithGateway(<Host />, { gateway });
  expect(await screen.findByDisplayValue('12/04/1988')).toBeOnTheScreen();

  // The form is still untouched, so a change of the customer's record shows up in it.
  await act(() => updateConsumer({ phone: '19991550909' }));
  expect(await screen.findByDisplayValue('(19) 99155-0909')).toBeOnTheScreen();
  await type('Nome completo', 'Maria Campos');
  // Now the form is dirty, so the new name in the record must not replace the typed one.
  await act(() => updateConsumer({ name: 'Maria O.' }));
  await userEvent.press(await next({ disabled: false }));
  await waitFor(() => expect(onValid).toHaveBeenCalledTimes(1));
  expect(onValid.mock.calls[0][0]).toMatchObject({ completeName: 'Maria Campos' });
  // The address equals the one in the customer's record, for which the hook asks nothing.
  expect(checks()).toHaveLength(0);
});
