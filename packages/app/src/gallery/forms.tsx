import { valibotResolver } from '@hookform/resolvers/valibot';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { BottomSheetProvider } from '../components/BottomSheetProvider/BottomSheetProvider';
import { Button } from '../components/Button/Button';
import { Checkbox } from '../components/Checkbox/Checkbox';
import { Input } from '../components/Input/Input';
import { Picker } from '../components/Picker/Picker';
import { Select } from '../components/Select/Select';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Gallery, Row, Section } from './Gallery';

const schema = v.object({
  email: v.pipe(v.string(), v.email('screen.store_forms.form.email.validation.error')),
  cep: v.pipe(v.string(), v.length(9, 'CEP incompleto')),
  city: v.string(),
  card: v.string(),
  amount: v.string(),
  state: v.pipe(v.string(), v.nonEmpty('Escolha o estado')),
  installments: v.string(),
  save: v.boolean(),
  biometric: v.boolean(),
});

const states = ['Acre', 'Bahia', 'Ceará', 'Minas Gerais', 'Paraná', 'São Paulo'].map((label) => ({
  label,
  value: label.slice(0, 2).toUpperCase(),
}));
const installments = Array.from({ length: 10 }, (_, index) => `${index + 1}x sem juros`);

function Form() {
  const { control, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: {
      email: '',
      cep: '',
      city: 'Campinas',
      card: '',
      amount: '',
      state: '',
      installments: '3x sem juros',
      save: true,
      biometric: false,
    },
  });
  return (
    <>
      <Input
        control={control}
        name="email"
        label="E-mail"
        required
        keyboardType="email-address"
        autoComplete="email"
        placeholder="voce@exemplo.com"
      />
      <Input control={control} name="cep" label="CEP" mask="CEP" canClear />
      <Input control={control} name="city" label="Cidade" editable={false} />
      <Input control={control} name="card" label="Número do cartão" mask="CREDIT_CARD" loading />
      <Input control={control} name="amount" label="Troco para" mask="CURRENCY" canClear />
      <Row>
        <Checkbox control={control} name="save" label="Salvar cartão" />
        <Checkbox control={control} name="biometric" label="Usar biometria" />
      </Row>
      <Select control={control} name="state" label="Estado" items={states} ContainerProps={{ mt: 't4' }} />
      <Picker
        control={control}
        name="installments"
        label="Parcelas"
        modalTitle="Parcelas"
        options={installments}
      />
      <Button onPress={handleSubmit(() => {})}>Salvar</Button>
    </>
  );
}

export default function Forms() {
  return (
    <SafeAreaProvider><PortalProvider>
      <BottomSheetProvider>
        <Gallery title="Formulário">
          <Section title="Campos">
            <Form />
          </Section>
        </Gallery>
        <PortalHost name="BottomSheetHost" />
      </BottomSheetProvider>
    </PortalProvider></SafeAreaProvider>
  );
}
