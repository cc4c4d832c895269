/**
 * Portuguese texts for the account area: settings menu, password change, profile, notifications
 * and the "Mais" screen. The exports are plain objects that index.ts places under snake_case keys,
 * so changePassword is reached as screen.change_password. Slots such as {{version}} and {{build}}
 * are filled by name, so a translation may move them within the sentence but must not rename them.
 */
export const config = {
  title: 'Configurações',
  version: 'Versão {{version}} ({{build}})',
  not_logged: 'VOCÊ ESTÁ DESLOGADO',
  log_out_button: 'Sair',
  menu_options: {
    tutorial: 'Como funciona o aplicativo',
    ecommerce_terms: 'Regulamento e-commerce',
    club_terms: 'Regulamento clube',
    contact_us: 'Fale conosco',
    work_us: 'Trabalhe conosco',
    my_data: 'Meus dados',
    my_addresses: 'Meus endereços',
    change_password: 'Alterar senha',
    remove_data: 'Excluir meus dados',
  },
};

export const changePassword = {
  title: 'Meus dados',
  subtitle: 'Digite a senha atual e, em seguida, digite a nova senha.',
  button_label: 'Redefinir senha',
  changed_password: 'Senha alterada com sucesso.',
};

/**
 * The deletion texts describe a request, not a finished deletion: {{store}} replies in the
 * following days, so delete_success_msg must not say that the data is already gone.
 * invalid_delete_request answers a second request made while one is still pending.
 */
export const myProfile = {
  title: 'Meus dados',
  title_web: 'Dados pessoais',
  message: 'Toque no campo, para editar a informação.',
  success_save_msg: 'Dados salvos com sucesso',
  delete_account: 'Solicitar exclusão de dados',
  delete_account_msg:
    'Ao solicitar a exclusão de dados, seu cadastro poderá ser deletado e você não terá mais acesso a ele.',
  delete_success_title: 'Solicitação realizada!',
  delete_success_msg:
    '{{store}} deverá responder à sua solicitação de exclusão de dados nos próximos dias. Você receberá um e-mail de confirmação.',
  invalid_delete_request: 'Esse usuário já possui um pedido pendente de deleção de conta',
};

export const notifications = {
  title: 'Notificações',
  no_notifications_found: {
    title: 'Nenhuma notificação por aqui.',
    description: 'Mas não se preocupe, logo teremos novidades.',
  },
};

export const more = {
  title: 'Mais',
};
