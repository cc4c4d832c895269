/*
 * Gathers the form controls of the kit on one page, with the providers they need but no gateway.
 * Form connects its fields to react-hook-form, which checks them against a valibot schema and
 * prints the accepted values below the button. Choices holds controls driven by plain component
 * state, and Others shows pieces whose callbacks do nothing.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import * as v from 'valibot';
import { BottomSheetProvider } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { Breadcrumbs } from '~/components/kit/Breadcrumbs/Breadcrumbs';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Checkbox } from '~/components/kit/Checkbox/Checkbox';
import { CheckboxBase } from '~/components/kit/Checkbox/CheckboxBase';
import { Collapse } from '~/components/kit/Collapse/Collapse';
import { ConfirmationCode } from '~/components/kit/ConfirmationCode/ConfirmationCode';
import { Container } from '~/components/kit/Container/Container';
import { FileUpload } from '~/components/kit/FileUpload/FileUpload';
import { FloatMenu } from '~/components/kit/FloatMenu/FloatMenu';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Input } from '~/components/kit/Input/Input';
import { Picker } from '~/components/kit/Picker/Picker';
import { RadioButtons } from '~/components/kit/RadioButtons/RadioButtons';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { Select } from '~/components/kit/Select/Select';
import { Selector } from '~/components/kit/Selector/Selector';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { StepIndicator } from '~/components/kit/StepIndicator/StepIndicator';
import { Switch } from '~/components/kit/Switch/Switch';
import { Text } from '~/components/kit/Text/Text';
import { TutorialButton } from '~/components/kit/TutorialButton/TutorialButton';
import { OverlayHost } from '~/platform/overlay';
import { Gallery, Row, Section } from './Gallery';

/**
 * Field names here, in defaultValues and in the name props of Form must agree. With the starting
 * values, email, cep, state and code fail, so nothing is submitted until those four are filled in.
 * Phone, card, amount and the file accept any string, a blank one included. The cep needs nine
 * characters: 13000-000 with its hyphen passes, eight bare digits don't.
 */
const schema = v.object({
  email: v.pipe(v.string(), v.email('screen.store_forms.form.email.validation.error')),
  cep: v.pipe(v.string(), v.length(9, 'CEP incompleto')),
  phone: v.string(),
  city: v.string(),
  card: v.string(),
  amount: v.string(),
  message: v.pipe(v.string(), v.maxLength(20, 'Máximo de 20 caracteres')),
  state: v.pipe(v.string(), v.nonEmpty('Escolha o estado')),
  installments: v.string(),
  save: v.boolean(),
  biometric: v.boolean(),
  code: v.pipe(v.string(), v.length(6, 'Digite os 6 números')),
  file: v.object({ name: v.string(), base64: v.string() }),
});

/**
 * Gives each schema field a value of the right type from the start. An undefined field would fail
 * as a wrong type, before the checks that carry the messages above.
 */
const defaultValues = {
  email: '',
  cep: '',
  phone: '',
  city: 'Campinas',
  card: '',
  amount: '',
  message: '',
  state: '',
  installments: '3x sem juros',
  save: true,
  biometric: false,
  code: '',
  file: { name: '', base64: '' },
};

/**
 * Label and value are the same text, so the form stores the name of the state itself.
 */
const states = ['Acre', 'Bahia', 'Ceará', 'Minas Gerais', 'Paraná', 'São Paulo'].map((label) => ({
  label,
  value: label,
}));
/**
 * Runs from '1x sem juros' to '10x sem juros'. The default, '3x sem juros', is the item at index
 * 2, so a change to this wording has to be made in defaultValues too.
 */
const installments = Array.from({ length: 10 }, (_, index) => `${index + 1}x sem juros`);

/**
 * Some names are bound to more than one control, which then share a single form value. State is
 * set by the radio buttons, which offer the first three states, and by the select, which offers
 * all six; city feeds two inputs and a disabled select, and keeps its default. The message input
 * has the same limit of 20 characters as the schema, so the two should be changed together.
 */
function Form() {
  // Validation runs on each change, so errors can appear while typing and not just on saving.
  // setFocus is used to move from the e-mail field to the cep when the keyboard's submit key is
  // pressed.
  const { control, handleSubmit, setFocus } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues,
  });
  // Set only when validation succeeds; after a failed attempt the last accepted values stay on
  // screen. The JSON is cut to 600 characters, because the base64 text of an uploaded file can be
  // very long, so what is shown may not be complete JSON.
  const [sent, setSent] = useState('');
  return (
    <Container>
      <Input
        control={control}
        name="email"
        label="E-mail"
        required
        keyboardType="email-address"
        autoComplete="email"
        placeholder="voce@exemplo.com"
        onSubmitEditing={() => setFocus('cep')}
      />
      <Input control={control} name="cep" label="CEP" mask="CEP" canClear />
      <Input control={control} name="phone" label="Celular" mask="PHONE" canClear />
      <Input control={control} name="city" label="Cidade" editable={false} />
      <Input control={control} name="city" label="Sua cidade" readOnly />
      <RadioButtons
        control={control}
        name="state"
        title="Onde fica a loja?"
        options={states.slice(0, 3).map((state) => ({ ...state, icon: 'map' }))}
      />
      <Input control={control} name="card" label="Número do cartão" mask="CREDIT_CARD" loading />
      <Input control={control} name="amount" label="Troco para" mask="CURRENCY" canClear />
      <Input
        control={control}
        name="message"
        label="Mensagem"
        multiline
        height={96}
        characterCount
        maxLength={20}
      />
      <Row>
        <Checkbox control={control} name="save" label="Salvar cartão" />
        <Checkbox control={control} name="biometric" label="Usar biometria" />
      </Row>
      <Select control={control} name="state" label="Estado" items={states} ContainerProps={{ mt: 't4' }} />
      <Select control={control} name="city" label="Cidade" items={[]} disabled />
      <Picker
        control={control}
        name="installments"
        label="Parcelas"
        modalTitle="Parcelas"
        options={installments}
      />
      <ConfirmationCode control={control} name="code" />
      <FileUpload
        control={control}
        name="file"
        label="screen.store_forms.form.file_upload.label"
        title="screen.store_forms.form.file_upload.title"
        subtitle="screen.store_forms.form.file_upload.subtitle"
      />
      <Button onPress={handleSubmit((values) => setSent(JSON.stringify(values).slice(0, 600)))}>
        Salvar
      </Button>
      <Text raw testID="sent">
        {sent}
      </Text>
    </Container>
  );
}

/**
 * Shared by the three selectors in Choices, each of which gets the same titles and elements but
 * different props.
 */
const segments = [
  { title: 'Entrega', element: <Text raw>Em casa, hoje à tarde</Text> },
  { title: 'Retirada', element: <Text raw>Na loja, a partir das 14h</Text> },
];

function Choices() {
  // Belongs to the first search field alone. The second has a fixed value and no change handler.
  const [text, setText] = useState('');
  // Drives both the first checkbox and the switch, so pressing either changes the two together.
  // The switch handler negates the value it is given, which relies on Switch passing its present
  // value and not the new one.
  const [isOn, setOn] = useState(false);
  return (
    <Container gap="t4">
      <Selector options={segments} />
      <Selector options={segments} activeColor="PRIMARY" initialIndex={1} card />
      <Selector options={segments} loading />
      <SearchInput value={text} onChangeText={setText} placeholder="O que você procura?">
        <IconButton iconName="microphone" accessibilityLabel="Falar" width={44} justifyContent="center" />
        <IconButton iconName="barcode" accessibilityLabel="Ler código" width={44} justifyContent="center" />
      </SearchInput>
      <SearchInput value="leite" placeholder="Buscar" loading />
      <Card>
        <Row>
          <CheckboxBase checked={isOn} onChange={() => setOn(!isOn)} accessibilityLabel="Marcar" />
          <CheckboxBase rounded checked accessibilityLabel="Redonda" borderRadius={99} />
          <Switch value={isOn} label="Avisos" onPress={(value) => setOn(!value)} />
        </Row>
      </Card>
    </Container>
  );
}

/**
 * Each value is the identifier and each name the text for the menu; the page itself sorts nothing.
 */
const sortings = [
  { value: 'price', name: 'Preço' },
  { value: 'name', name: 'Nome' },
  { value: 'sales', name: 'Vendas' },
];

/**
 * Has no state of its own, so the step indicators stay at the positions given here. The first one
 * has three labels for its stepCount of 3, while the second goes without labels. The two Collapse
 * samples differ in where they start: the second sets isInitialOpen.
 */
const Others = () => (
  <Container gap="t4">
    <StepIndicator currentPosition={1} stepCount={3} labels={['Meus dados', 'Endereço', 'Senha']} />
    <StepIndicator currentPosition={0} stepCount={4} />
    <Card>
      <Collapse title="Ver mais" closeTitle="Ver menos" contentLocation="top">
        <Text raw>Conservar em local seco e fresco. Depois de aberto, consumir em até 5 dias.</Text>
      </Collapse>
      <Collapse title="Informações" isInitialOpen>
        <Text raw>Contém lactose.</Text>
      </Collapse>
    </Card>
    <Breadcrumbs breadcrumbs="início/hortifruti/frutas" />
    <Container colorScheme="PRIMARY" alignItems="flex-end">
      <TutorialButton onPress={() => {}} tintColor="client.primary.color" />
    </Container>
    <Container height={320}>
      <FloatMenu accessibilityLabel="Ordenar" listItems={sortings} onPressButton={() => {}} />
    </Container>
  </Container>
);

/** A whole form, to be filled in by hand and by keyboard. */
export default function Forms() {
  // The providers sit outside Gallery, so all three sections share one snack bar provider, one
  // overlay host and one bottom sheet provider.
  return (
    <SafeAreaProvider>
      <SnackBarProvider>
        <OverlayHost>
          <BottomSheetProvider>
            <Gallery title="Formulário">
              <Section title="Formulário">
                <Form />
              </Section>
              <Section title="Escolhas">
                <Choices />
              </Section>
              <Section title="Passos, seções e menus">
                <Others />
              </Section>
            </Gallery>
          </BottomSheetProvider>
        </OverlayHost>
      </SnackBarProvider>
    </SafeAreaProvider>
  );
}
