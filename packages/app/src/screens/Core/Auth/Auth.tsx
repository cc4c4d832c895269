import { valibotResolver } from '@hookform/resolvers/valibot';
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, useWindowDimensions } from 'react-native';
import * as v from 'valibot';
import { errorMessage } from '../../../client/errorMessage';
import { Button } from '../../../components/Button/Button';
import { Container } from '../../../components/Container/Container';
import { Input } from '../../../components/Input/Input';
import { Screen } from '../../../components/Screen/Screen';
import { useSnackBar } from '../../../components/SnackBar/useSnackBar';
import { Text } from '../../../components/Text/Text';
import { useConsumer } from '../../../contexts/consumer/ConsumerProvider';
import { useLoginMutation } from '../../../graphql/consumer/login';
import { useNavigator } from '../../../hooks/useNavigator';
import { translate } from '../../../i18n/translate';
import { SplashLogo } from '../../../resources/logos';
import { radius, space } from '../../../theme/tokens';
import { useTheme } from '../../../theme/ThemeContext';
import { normalizeUsername } from '../../../utils/text';

const schema = v.object({
  username: v.pipe(v.string(), v.trim(), v.nonEmpty('screen.auth.username_form.validation.invalid_username')),
  password: v.pipe(v.string(), v.nonEmpty('common.password_forms.password.validation.required')),
});

/** Logs a customer in and leads back to where the login was asked for. */
export function AuthScreen() {
  const { back, params } = useNavigator<{ redirecting: string }>();
  const navigation = useNavigation();
  const { handleLogin } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [login] = useLoginMutation();
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { control, handleSubmit, setFocus, formState } = useForm({
    resolver: valibotResolver(schema),
    defaultValues: { username: '', password: '' },
  });

  const submit = handleSubmit(async ({ username, password }) => {
    try {
      const { data } = await login({ variables: { username: normalizeUsername(username), password } });
      if (!data?.login) throw new Error('The gateway answered no login');
      const { accessToken, refreshToken, consumer } = data.login;
      handleLogin(accessToken, refreshToken.token, consumer);
      // the customer may have gone back meanwhile, or pressed "Enter" twice
      if (navigation.isFocused()) back();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  const { backgroundColor, color } = colors.client.primary;
  return (
    <Screen
      backgroundColor="client.primary.backgroundColor"
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content, style: { backgroundColor } }}
    >
      <Container flex={1} alignItems="center" justifyContent="center" minHeight={height * 0.3}>
        <SplashLogo size={180} color={color} />
      </Container>
      <Container bg="white" p="t4" pb="t8" style={styles.panel}>
        <Text fontSize="md" textAlign="center" my="t3">
          {params?.redirecting === 'true'
            ? 'screen.auth.username_form.login_message_redirecting'
            : 'screen.auth.username_form.login_message'}
        </Text>
        <Input
          control={control}
          name="username"
          label="screen.auth.username_form.username_label"
          placeholder={translate('screen.auth.username_form.username_placeholder')}
          mask="USERNAME"
          autoComplete="username"
          autoCapitalize="none"
          returnKeyType="next"
          onSubmitEditing={() => setFocus('password')}
        />
        <Input
          control={control}
          name="password"
          label="common.password_forms.password.label"
          placeholder={translate('common.password_forms.password.placeholder')}
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <Button mt="t4" size="lg" loading={formState.isSubmitting} onPress={submit}>
          screen.auth.password_form.login_button
        </Button>
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 0 },
  panel: {
    marginHorizontal: space.t4,
    borderTopLeftRadius: radius.panel,
    borderTopRightRadius: radius.panel,
  },
});
