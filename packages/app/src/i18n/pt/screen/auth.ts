/**
 * Portuguese texts for signing in and for creating or recovering a password. The groups follow the
 * user's path: username, then password, or else choosing e-mail or SMS, confirming that contact,
 * typing the six-digit code and saving a new password. The email and sms branches use matching
 * keys within each group, so the chosen channel can select the branch; a key added to one is
 * needed in the other. register_password exists beside forgot_password because an account may have
 * no password yet. Pairs of ** mark emphasis and \n breaks the line, so edits must keep both
 * intact.
 */
export const auth = {
  login_biometric: 'Entrar com biometria',
  username_form: {
    login_message: '**Entre** ou **cadastre-se** para aproveitar tudo do aplicativo.',
    login_message_redirecting: '**Entre** ou **cadastre-se** para continuar.',
    username_label: 'CPF, CNPJ ou e-mail:',
    username_placeholder: 'Digite seu CPF, CNPJ ou e-mail',
    button_label: 'Avançar',
    validation: {
      invalid_username: 'Informe um CPF, CNPJ ou e-mail válido.',
      invalid_CPF: 'CPF inválido.',
      invalid_CNPJ: 'CNPJ inválido.',
    },
    invalid_biometric: 'Não foi possível entrar com biometria. Use a sua senha.',
  },
  password_form: {
    username_found_prefix:
      'Encontramos um cadastro para o \n **{{ username }}** \n Digite a senha para avançar.',
    forgot_password_button: 'Esqueci minha senha',
    login_button: 'Entrar',
  },
  password_recovery_method_form: {
    forgot_password: {
      title: 'Como você quer recuperar sua senha?',
    },
    register_password: {
      title: 'Crie sua senha',
      subtitle: 'Seu cadastro ainda não tem senha. Escolha onde receber o código de segurança.',
    },
    email: {
      label: 'Enviar o código para o e-mail',
      button_label: 'Receber por e-mail',
    },
    sms: {
      label: 'Enviar o código para o celular',
      button_label: 'Receber por SMS',
    },
  },
  password_recovery_confirm_method_form: {
    email: {
      title: 'Confirme o e-mail do seu cadastro:',
      label: 'E-mail:',
      placeholder: 'maria@exemplo.com.br',
      action_link: 'Esse não é meu e-mail',
    },
    sms: {
      title: 'Confirme o celular do seu cadastro:',
      label: 'Celular:',
      placeholder: '(99) 99999-9999',
      action_link: 'Esse não é meu celular',
    },
    validation: {
      email: {
        invalid: 'E-mail inválido.',
        required: 'Informe o e-mail.',
        does_not_match: 'Este e-mail não é o do seu cadastro.',
      },
      sms: {
        invalid: 'Celular inválido.',
        required: 'Informe o celular.',
        does_not_match: 'Este celular não é o do seu cadastro.',
      },
    },
    button_label: 'Avançar',
  },
  confirm_token_form: {
    email: {
      title: 'Enviamos um código de segurança para o e-mail **{{ email }}**',
    },
    sms: {
      title: 'Enviamos um código de segurança para o número **{{ sms }}**',
    },
    subtitle: 'Digite o código que você recebeu:',
    button_label: 'Reenviar código {{ time }}',
    validation: {
      required: 'Digite os 6 números do código.',
      invalid_code: 'Código incorreto. Confira e tente novamente.',
      expired_code: 'Este código venceu. Peça um novo.',
      unexpected_error: 'Não foi possível confirmar o código. Tente novamente.',
    },
  },
  new_password_form: {
    title: 'Crie uma nova senha',
    button_label: 'Salvar e entrar',
  },
  store_contacts: {
    title: 'Precisa de ajuda?',
    button_back_to_password: 'Voltar para a senha',
    button_back_to_username: 'Voltar para o login',
    button_back: 'Voltar',
  },
  common_form: {
    having_problems: 'Está com algum problema?',
    contact_store: 'Fale com a loja',
  },
  update_sheet: {
    title: 'Complete seu cadastro',
    description: 'Faltam alguns dados no seu cadastro. Atualize agora para continuar.',
    confirm: 'Atualizar meus dados',
  },
};
