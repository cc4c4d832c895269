/**
 * Portuguese texts shared across the app: greeting, dates, error messages, password fields and
 * error pages. Each export is an independent group. Several depend on position or on a key taken
 * from data, so their order and keys matter as much as their wording.
 */
export const title = 'Boas compras!';

export const lang = 'pt';

export const description = {
  part1: 'Ofertas fresquinhas todos os dias.',
  part2: 'Do mercado para a sua casa.',
  part3: 'Oferta válida até {{date}}.',
};

/**
 * weekdays follows the numbering of JavaScript's getDay, 0 for Sunday to 6 for Saturday, and adds
 * holidays at index 7, which getDay never returns. months is one string: split on the commas,
 * index 0 is "Janeiro", matching getMonth. A space after a comma would end up in the month name.
 */
export const date = {
  weekdays: ['Domingo', 'Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sábado', 'Feriados'],
  months: 'Janeiro,Fevereiro,Março,Abril,Maio,Junho,Julho,Agosto,Setembro,Outubro,Novembro,Dezembro',
  today: 'Hoje',
  tomorrow: 'Amanhã',
};

/**
 * Only product_exceeds_sale_limit takes a value: limit 3 gives "Oferta limitada a 3 unidades".
 */
export const errors = {
  location_permission: 'Nosso app não tem permissão de localização, por favor autorize para continuar',
  reverse_geocoding: 'Não foi possível recuperar o endereço com base na sua localização',
  postal_code: 'CEP não encontrado',
  unexpected: 'Um erro inesperado aconteceu, por favor tente novamente mais tarde',
  no_answer: 'Não houve resposta. Confira sua conexão e tente novamente.',
  google_key_missing: 'Nenhuma chave do Google foi informada',
  no_search_term: 'Nenhum termo de busca foi informado',
  google_maps_not_initilized:
    'API do Google maps ainda não inicializada, por favor tente novamente mais tarde',
  product_out_of_stock: 'Que pena! \nAcabaram os estoques...',
  external_sales_blocked: 'Loja fechada para compras no momento.',
  product_exceeds_sale_limit: 'Oferta limitada a {{limit}} unidades',
  no_white_space: 'Impossível adicionar mensagem vazia.',
  max_characters: 'Máximo de caracteres',
  invalid_form: 'Este formulário contém erros',
  session_end: 'Sua sessão terminou. Entre novamente para continuar.',
};

/**
 * does_not_equals is the message for a new password that equals the current one.
 */
export const common = {
  use_biometric: 'Desejo salvar a biometria',
  seo: {
    description:
      'Você já imaginou fazer compras online? Compre pela internet no {{domain}} sem sair de casa e receba todos os produtos que você precisa, onde quiser!',
  },
  password_forms: {
    password: {
      label: 'Senha:',
      placeholder: 'Digite a sua senha',
      validation: { required: 'Informe a senha.', invalid: 'Senha incorreta.' },
    },
    current_password: {
      label: 'Senha atual:',
      placeholder: 'Digite a senha atual',
      validation: { required: 'Informe a senha atual.', incorrect: 'Senha atual incorreta.' },
    },
    new_password: {
      label: 'Nova senha:',
      placeholder: 'Digite a nova senha',
      rules: 'Conter no mínimo 8 caracteres.',
      no_white_space: 'Não é possível adicionar espaços em branco.',
      validation: {
        does_not_equals: 'A nova senha não pode ser igual ao campo senha atual.',
        required: 'Informe a nova senha.',
        required_rules: 'A senha deve atender aos requisitos mínimos.',
      },
    },
    confirm_password: {
      label: 'Confirme a senha:',
      placeholder: 'Digite a senha novamente',
      validation: { required: 'Confirme a senha.', does_not_match: 'As senhas não coincidem.' },
    },
  },
};

/**
 * Full names keyed 0 to 6 from Sunday, with no holiday entry, unlike date.weekdays.
 */
export const weekdays = {
  0: 'Domingo',
  1: 'Segunda-feira',
  2: 'Terça-feira',
  3: 'Quarta-feira',
  4: 'Quinta-feira',
  5: 'Sexta-feira',
  6: 'Sábado',
};

/**
 * Look for the exact status before its class: 503 has its own text, 500 falls to 5xx, and a status
 * such as 418 to default. Only 404 offers a link.
 */
export const web = {
  error: {
    '404': { title: 'Página não encontrada.', link: 'Voltar para a home' },
    '503': { title: 'Serviço não disponível.' },
    '5xx': { title: 'Erro interno no servidor.' },
    default: { title: 'Erro inesperado.' },
  },
};

export const error = {
  message: 'Um erro inesperado aconteceu, por favor tente novamente!',
  try_again: 'Tentar novamente',
};
