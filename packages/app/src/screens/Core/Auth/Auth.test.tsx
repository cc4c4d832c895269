import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useConsumer } from '../../../contexts/consumer/ConsumerProvider';
import { renderWithGateway } from '../../../testing/renderWithGateway';
import { AuthScreen } from './Auth';

const Stack = createNativeStackNavigator();
const Offers = () => <Text>{`Ofertas para ${useConsumer().consumerData?.name ?? 'todos'}`}</Text>;

test('a login that is sent twice leads back once, to where it was asked for', async () => {
  await renderWithGateway(
    <NavigationContainer initialState={{ routes: [{ name: 'home' }, { name: 'offers' }, { name: 'auth' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="home">{() => <Text>Início</Text>}</Stack.Screen>
        <Stack.Screen name="offers" component={Offers} />
        <Stack.Screen name="auth" component={AuthScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.changeText(screen.getByLabelText('CPF, CNPJ ou e-mail'), 'maria@exemplo.com.br');
  const password = screen.getByLabelText('Senha');
  await fireEvent.changeText(password, 'feira123');
  await act(async () => {
    password.props.onSubmitEditing();
    password.props.onSubmitEditing();
  });
  expect(await screen.findByText('Ofertas para Maria Oliveira')).toBeOnTheScreen();
});
