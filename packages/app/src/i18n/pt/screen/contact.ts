/**
 * Portuguese texts for the contact and job application forms and for the dialogs around an
 * external site. contact and work hold the headings that differ, while form has a single set of
 * field texts. Its limits are fixed words, not slots, so they must change together with the checks
 * they describe: 18 characters, for instance, fits a CNPJ written as 00.000.000/0000-00. The 25 MB
 * limit and the accepted file types stand under both attachment and file_upload. unknown_message
 * is separate from error_message because, without a reply, the message may have arrived and
 * sending again could duplicate it.
 */
export const storeForms = {
  contact: {
    header_title: 'Fale Conosco',
    text: 'Use o formulário para nos mandar uma mensagem ou entre em contato por um de nossos canais abaixo',
    form_title: 'Envie sua mensagem',
  },
  work: {
    header_title: 'Trabalhe Conosco',
    text: 'Use o formulário para nos mandar o seu currículo ou entre em contato por um de nossos canais abaixo',
    form_title: 'Envie seu currículo',
  },
  form: {
    name: {
      label: 'Nome',
      placeholder: 'Escreva o seu nome',
      accessibility: 'Informe o seu nome',
      validation: {
        max: 'Máximo de 100 caracteres',
        regex: 'Digite seu nome corretamente',
        required: 'Digite o seu nome',
      },
    },
    document_no: {
      label: 'CPF/CNPJ',
      placeholder: 'Escreva o seu CPF ou CNPJ',
      accessibility: 'Informe o seu CPF ou CNPJ',
      validation: {
        error: 'Digite um CPF ou CNPJ válido',
        max: 'Máximo de 18 caracteres',
      },
    },
    email: {
      label: 'E-mail',
      placeholder: 'Escreva o seu e-mail',
      accessibility: 'Informe o seu e-mail',
      validation: {
        required: 'Digite o seu e-mail',
        error: 'Digite um e-mail válido',
        max: 'Máximo de 100 caracteres',
      },
    },
    subject: {
      label: 'Assunto',
      placeholder: 'Escreva o motivo',
      accessibility: 'Informe o assunto',
      validation: {
        required: 'Digite o assunto',
        max: 'Máximo de 100 caracteres',
      },
    },
    message: {
      label: 'Mensagem',
      placeholder: 'Escreva o recado',
      accessibility: 'Escreva a sua mensagem',
      validation: {
        required: 'Digite a sua mensagem',
        max: 'Máximo de 5.000 caracteres',
      },
    },
    attachment: {
      label: 'Anexo:',
      placeholder: 'Selecione um arquivo',
      accessibility: 'Selecione um arquivo para anexar',
      validation: {
        max: 'Tamanho máximo de arquivo 25MB',
        error: 'Não foi possível anexar o arquivo. Tente novamente.',
        extension: 'Tipo de arquivo inválido. Apenas arquivos PNG, JPEG, JPG e PDF são permitidos.',
      },
    },
    file_upload: {
      label: 'Anexo:',
      title: 'Selecione um arquivo',
      title_web: 'Selecione um arquivo ou arraste até aqui',
      subtitle: 'Envie arquivos .pdf, .png, .jpg ou .jpeg | Tam. máx.: 25 MB.',
      delete_file: 'Excluir anexo',
    },
    submit: {
      label: 'Enviar',
      accessibility: 'Enviar mensagem',
    },
    success_message: 'Mensagem enviada com sucesso!',
    error_message: 'Ocorreu um erro ao enviar a mensagem, tente novamente mais tarde.',
    unknown_message:
      'Não houve resposta: a mensagem pode ter chegado. Se enviar de novo, ela pode ir duas vezes.',
  },
  whatsapp_message: 'Olá! Vim pelo aplicativo e gostaria de falar com vocês.',
};

/**
 * The exit sheet tells the user that confirming leads back to the initial screen, so its text
 * depends on where the exit button goes. The location texts are grouped by platform and
 * permission: they explain the request for precise location on Android.
 */
export const externalSite = {
  exit_button: 'SAIR',
  exit_confirmation_sheet: {
    title: 'Sair',
    text: 'Confirmando você volta para a tela inicial',
    confirm_button: 'Confirmar',
    cancel_button: 'Cancelar',
  },
  android_fine_location_permission: {
    title: 'Permitir acesso à localização',
    message: 'Gostaríamos de usar sua localização',
    button_positive: 'Ok',
  },
};
