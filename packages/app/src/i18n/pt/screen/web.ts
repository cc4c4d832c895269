/**
 * Words the recovery of a password in the browser, in Portuguese. The groups under forms follow
 * the customer's path: choose e-mail or SMS, confirm the address or number on record, type the
 * code received, then set a new password. The email and sms branches have nearly the same shape,
 * so a key built from the channel's name finds its text in either. The help texts belong to no
 * single step. The table test compares this group with the English one, so a text added here needs
 * its translation as well.
 */
export const web = {
  password_recovery: {
    title: 'Recuperar senha',
    forms: {
      recovery_channels: {
        recovery_password_description: 'Escolha onde receber o código para recuperar sua senha.',
        register_password_description:
          'Seu cadastro ainda não tem senha. Escolha onde receber o código para criar a sua.',
        email: {
          label: 'Enviar o código para o e-mail',
          button: {
            label: 'Receber por e-mail',
            accessibility_label: 'Receber o código de recuperação por e-mail',
          },
        },
        sms: {
          label: 'Enviar o código para o celular',
          button: {
            label: 'Receber por SMS',
            accessibility_label: 'Receber o código de recuperação por SMS',
          },
        },
      },
      confirm_channel: {
        email: {
          description: 'Confirme o e-mail do seu cadastro:',
          email_field: {
            label: 'E-mail:',
            placeholder: 'maria@exemplo.com.br',
            accessibility_label: 'Informe o e-mail',
            validation: {
              required: 'Informe o e-mail.',
              invalid: 'E-mail inválido.',
              incorrect: 'Este e-mail não é o do seu cadastro.',
            },
          },
          action_link: {
            label: 'Esse não é meu e-mail',
            accessibility_label: 'Esse não é meu e-mail, recuperar de outra forma',
          },
          button: {
            label: 'Avançar {{ time }}',
            accessibility_label: 'Enviar o código por e-mail',
          },
        },
        sms: {
          description: 'Confirme o celular do seu cadastro:',
          sms_field: {
            label: 'Celular:',
            placeholder: '(99) 99999-9999',
            accessibility_label: 'Informe o celular',
            validation: {
              required: 'Informe o celular.',
              invalid: 'Celular inválido.',
              incorrect: 'Este celular não é o do seu cadastro.',
              message_not_sent:
                'Você enviou uma solicitação há pouco tempo, aguarde {{retryAfter}} segundos para tentar novamente.',
            },
          },
          action_link: {
            label: 'Esse não é meu celular',
            accessibility_label: 'Esse não é meu celular, recuperar de outra forma',
          },
          button: {
            label: 'Avançar {{ time }}',
            accessibility_label: 'Enviar o código por SMS',
          },
        },
      },
      confirm_token: {
        email: {
          description: 'Enviamos um código de segurança para o e-mail **{{ email }}**',
        },
        sms: {
          description: 'Enviamos um código de segurança para o número **{{ sms }}**',
        },
        label: 'Digite o código que você recebeu:',
        validation: {
          required: 'Digite os 6 números do código.',
          invalid_code: 'Código incorreto. Confira e tente novamente.',
          expired_code: 'Este código venceu. Peça um novo.',
          unexpected_error: 'Não foi possível confirmar o código. Tente novamente.',
        },
        button: {
          label: 'Reenviar código {{ time }}',
          accessibility_label: 'Reenviar código de recuperação após {{ time }} segundos',
        },
      },
      new_password: {
        description: 'Crie uma nova senha',
        new_password_field: {
          label: 'Nova senha:',
          placeholder: 'Digite a nova senha',
          accessibility_label: 'Informe a nova senha',
          validation: {
            no_white_space: 'A senha não pode ter espaços.',
            required: 'Informe a nova senha.',
            required_rules: 'A senha deve ter pelo menos 8 caracteres.',
          },
          toggle_visibility: {
            show_accessibility_label: 'Mostrar senha',
            hide_accessibility_label: 'Ocultar senha',
          },
        },
        confirm_password_field: {
          label: 'Confirme a nova senha:',
          placeholder: 'Digite a nova senha outra vez',
          accessibility_label: 'Confirme a nova senha',
          validation: {
            required: 'Confirme a nova senha.',
            does_not_match: 'As senhas não são iguais.',
          },
          toggle_visibility: {
            show_accessibility_label: 'Mostrar senha',
            hide_accessibility_label: 'Ocultar senha',
          },
        },
        button: {
          label: 'Salvar senha',
          accessibility_label: 'Salvar a nova senha',
        },
      },
    },
    help_info: {
      having_problems: 'Está com algum problema?',
      help_contacts_link: {
        label: 'Fale com a loja',
        accessibility_label: 'Ver os contatos da loja',
      },
    },
    help_contacts: {
      description: 'Precisa de ajuda? Fale com a gente por um destes canais:',
    },
  },
};
