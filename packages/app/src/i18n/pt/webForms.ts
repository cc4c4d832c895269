/**
 * Builds the Portuguese texts for signing in and registering in the browser. Each constant holds
 * one part of the path, and the exported object at the end puts them together; the nesting there
 * decides the keys by which the texts are found. Signing in asks for the user first and the
 * password second, while registering goes through personal data, address and password. The labels
 * for showing and hiding a password are one object shared by three fields, so a change to it
 * reaches them all.
 */
const showOrHide = { show_accessibility_label: 'Mostrar senha', hide_accessibility_label: 'Ocultar senha' };

/**
 * One field takes an e-mail, a CPF or a CNPJ, which is why its only error speaks of the user in
 * general. The password's errors keep an empty field apart from a wrong password. Unlike the
 * registration, these texts have no exemption in the table test: a key added here without an
 * English text makes it fail.
 */
const login = {
  update_user_message:
    'Precisamos que você atualize seu cadastro para conseguir utilizar todas as nossas funcionalidades.',
  username: {
    title: 'Entre ou cadastre-se',
    username_field: {
      label: 'Informe seu usuário:',
      placeholder: 'e-mail, CPF ou CNPJ',
      accessibility_label: 'Informe o seu usuário',
      validation: { invalid_username: 'Usuário inválido.' },
    },
    button: { label: 'Avançar', accessibility_label: 'Confirmar usuário' },
  },
  password: {
    title: 'Informe sua senha',
    password_field: {
      label: 'Senha:',
      placeholder: 'Digite a sua senha',
      accessibility_label: 'Informe a sua senha',
      validation: { required: 'Informe a senha.', invalid: 'Senha incorreta.' },
      toggle_visibility: showOrHide,
    },
    forgot_password: { label: 'Esqueci minha senha' },
    button: { label: 'Entrar', accessibility_label: 'Confirmar sua senha' },
  },
};

/**
 * The document asked for first decides which group follows: cnpj for a company, cpf for a person.
 * In both groups an asterisk in the label goes with a "required" text, and the fields without one,
 * the state registration and the contact telephone, have none; keep the two in step when a field
 * becomes optional. For the name, "Maria" alone gets the "invalid" text, since it asks for two
 * words, and digits have their own message. The minimum age is a parameter: 18 years gives "Mínimo
 * de 18 anos".
 */
const step1 = {
  title: 'Meus dados',
  cpf_or_cnpj: {
    title: 'CPF ou CNPJ',
    description: 'Precisamos saber se você é uma pessoa física ou jurídica.',
    document_field: {
      label: 'CPF/CNPJ:',
      placeholder: 'CPF ou CNPJ',
      accessibility_label: 'Informe o CPF ou CNPJ',
      validation: {
        invalid: 'Documento inválido.',
        already_in_use: 'Este documento já está sendo utilizado.',
      },
    },
    button: { label: 'Avançar', accessibility_label: 'Confirmar documento' },
  },
  cnpj: {
    cnpj_field: {
      label: 'CNPJ*:',
      placeholder: '00.000.000/0001-00',
      accessibility_label: 'Informe o CNPJ',
      validation: {
        required: 'Informe o CNPJ.',
        invalid: 'CNPJ inválido.',
        already_in_use: 'Este CNPJ já está sendo utilizado.',
      },
    },
    state_registration_field: {
      label: 'Inscrição estadual:',
      placeholder: 'Digite sua inscrição estadual',
      accessibility_label: 'Informe a inscrição estadual',
    },
    social_reason_field: {
      label: 'Razão social*:',
      placeholder: 'Nome comercial',
      accessibility_label: 'Informe a razão social',
      validation: { required: 'Informe a razão social.', invalid: 'Razão social inválida.' },
    },
    email_field: {
      label: 'E-mail*:',
      placeholder: 'marina@exemplo.com.br',
      accessibility_label: 'Informe o e-mail',
      validation: {
        required: 'Informe o e-mail.',
        invalid: 'E-mail inválido.',
        already_in_use: 'Este E-mail já está sendo utilizado.',
      },
    },
    telephone_field: {
      label: 'Telefone de contato:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Informe o telefone',
      validation: { invalid: 'Telefone inválido.' },
    },
    cell_field: {
      label: 'Celular*:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Informe o celular',
      validation: { required: 'Informe o celular.', invalid: 'Celular inválido.' },
    },
    button: { label: 'Avançar', accessibility_label: 'Confirmar dados jurídicos' },
  },
  cpf: {
    cpf_field: {
      label: 'CPF*:',
      placeholder: '000.000.000-00',
      accessibility_label: 'Informe o CPF',
      validation: {
        required: 'Informe o CPF.',
        invalid: 'CPF inválido.',
        already_in_use: 'Este CPF já está sendo utilizado.',
      },
    },
    complete_name_field: {
      label: 'Nome completo*:',
      placeholder: 'Seu nome',
      accessibility_label: 'Informe o nome completo',
      validation: {
        required: 'Informe o nome completo.',
        invalid: 'O nome completo deve ter, no mínimo, duas palavras.',
        complete_name_no_numbers: 'O nome completo não deve conter números.',
      },
    },
    birth_date_field: {
      label: 'Data de nascimento*:',
      placeholder: 'dia/mês/ano',
      accessibility_label: 'Informe a data de nascimento',
      validation: {
        required: 'Informe a data de nascimento.',
        invalid: 'Data inválida.',
        min: 'Mínimo de {{ years }} anos',
        not_allowed: 'Data não permitida.',
      },
    },
    gender_field: {
      label: 'Sexo*:',
      accessibility_label: 'Informe o sexo',
      validation: { required: 'Informe o sexo.' },
    },
    email_field: {
      label: 'E-mail*:',
      placeholder: 'marina@exemplo.com.br',
      accessibility_label: 'Informe o e-mail',
      validation: {
        required: 'Informe o e-mail.',
        invalid: 'E-mail inválido.',
        already_in_use: 'Este e-mail já está sendo utilizado.',
      },
    },
    phone_number_field: {
      label: 'Celular(Whatsapp)*:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Informe o celular',
      validation: { required: 'Informe o celular.', invalid: 'Celular inválido.' },
    },
    button: { label: 'Avançar', accessibility_label: 'Confirmar dados pessoais' },
  },
  already_registration: {
    label: 'Já possui cadastro?',
    link: 'Acesse sua conta',
    accessibility_label: 'Acesse sua conta',
  },
};

/**
 * The postal code has three errors: nothing typed, a malformed code, and a well-formed one that no
 * address was found for. The complement is the only field without an asterisk and so has no
 * validation texts. The limit on the number counts characters and not its value: a max of 5 gives
 * "Máximo de 5 caracteres.", which "12345" would still meet. The address type has one label for
 * the group and one for each of its three choices. The map has its own button, apart from the
 * form's.
 */
const step2 = {
  title: 'Endereço',
  postal_code_field: {
    label: 'CEP*:',
    placeholder: '00000-000',
    accessibility_label: 'Informe o CEP',
    validation: { required: 'Informe o CEP.', invalid: 'CEP inválido.', not_found: 'CEP não encontrado.' },
  },
  city_field: {
    label: 'Cidade*:',
    placeholder: 'Sua cidade',
    accessibility_label: 'Informe a cidade',
    validation: { required: 'Informe a cidade.' },
  },
  state_field: {
    label: 'Estado*:',
    placeholder: 'Seu estado',
    accessibility_label: 'Informe o estado',
    validation: { required: 'Informe o estado.' },
  },
  neighborhood_field: {
    label: 'Bairro*:',
    placeholder: 'Digite o seu bairro',
    accessibility_label: 'Informe o bairro',
    validation: { required: 'Informe o bairro.' },
  },
  street_field: {
    label: 'Rua/Avenida*:',
    placeholder: 'Rua ou avenida',
    accessibility_label: 'Informe a rua ou avenida',
    validation: { required: 'Informe a rua ou avenida.' },
  },
  number_field: {
    label: 'Nº*:',
    placeholder: '123',
    accessibility_label: 'Informe o número',
    validation: { required: 'Informe o número.', max: 'Máximo de {{ max }} caracteres.' },
  },
  complement_field: {
    label: 'Complemento:',
    placeholder: 'Ex: Rua sem saída',
    accessibility_label: 'Informe o complemento',
  },
  type_field: {
    label: 'Marcar este endereço como*:',
    home_type: { label: 'Casa', accessibility_label: 'Marcar como casa' },
    work_type: { label: 'Trabalho', accessibility_label: 'Marcar como trabalho' },
    other_type: { label: 'Outro', accessibility_label: 'Marcar como outro' },
    validation: { required: 'Escolha o tipo do endereço.' },
  },
  button: { label: 'Avançar', accessibility_label: 'Confirmar endereço' },
  confirm_address_map: {
    button: { label: 'Confirmar localização', accessibility_label: 'Confirme sua localização no mapa' },
  },
};

/**
 * The rules are a single string with ";" between them: split there, it gives two lines, one on
 * length and one on the kinds of characters. The second has commas of its own, so a comma can't
 * serve as the separator. The error required_rules only points to these requirements and can stay
 * as it is when they change. Both password fields use the shared labels for showing and hiding.
 * The terms have a title each for the shop and the club, but one acceptance covers both.
 */
const step3 = {
  title: 'Senha',
  rules: 'Conter no mínimo 8 caracteres;Conter um número, uma letra e um caractere especial.',
  password_field: {
    label: 'Senha*:',
    placeholder: 'Digite a sua senha',
    accessibility_label: 'Informe a senha',
    validation: {
      no_white_space: 'Não é possível adicionar espaços em branco.',
      required: 'Informe a nova senha.',
      required_rules: 'A senha deve atender aos requisitos mínimos.',
    },
    toggle_visibility: showOrHide,
  },
  confirm_password_field: {
    label: 'Confirme a senha*:',
    placeholder: 'Confirme a sua senha',
    accessibility_label: 'Informe a senha',
    validation: { required: 'Confirme a senha.', does_not_match: 'As senhas não coincidem.' },
    toggle_visibility: showOrHide,
  },
  loyalty_terms: {
    title: 'Termos e condições',
    terms_box: { ecommerce_title: 'Termos do ecommerce:', club_title: 'Termos do clube:' },
  },
  accept_terms_field: {
    label: 'Li e aceito os regulamentos.',
    accessibility_label: 'Aceite os regulamentos',
    validation: { required: 'Aceite os regulamentos para prosseguir.' },
  },
  button: { label: 'Criar conta', accessibility_label: 'Criar conta' },
};

/**
 * The short forms login, step1, step2 and step3 make the constants' names part of the keys, as in
 * "component.web.forms.auth.register.step1.title", so renaming a constant renames its keys. The
 * table test lets English lack whatever lies under forms.auth.register; texts moved out of there
 * need a translation. It also leaves the web groups out when it checks the app's own code, so a
 * key from here that is written there is reported as having no text.
 */
export const web = {
  modal: { back_button: { accessibility_label: 'Voltar' } },
  missing_page: {
    title: 'Não encontramos esta página',
    subtitle: 'Confira o endereço ou volte ao início da loja.',
    home: 'Ir para o início',
  },
  forms: {
    auth: {
      back_button: { accessibility_label: 'Voltar' },
      login,
      register: {
        title: 'Crie sua conta',
        create_user_message: 'Seja bem-vindo, {{ name }}',
        leave: 'Deseja sair desta página? O que você digitou será perdido.',
        step1,
        step2,
        step3,
      },
    },
  },
};
