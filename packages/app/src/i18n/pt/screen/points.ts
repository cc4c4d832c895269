/**
 * Portuguese texts for the points programme: the tutorial, the balance with its vouchers, voucher
 * activation and the history. Points come from purchases, are spent on a voucher and return if
 * that voucher is cancelled. Some sentences are cut into pieces, such as start, mid and end in
 * rules.message, so the pieces must be joined in order and keep their outer spaces. In info1
 * {{value}} is a number and {{year}} its unit, for which metrics holds the words: 1 with YEAR
 * reads "1 ano", 2 with YEAR_plural reads "2 anos".
 */
export const pointsTutorial = {
  title: 'Pontuação',
  instructions: {
    title: 'COMO FUNCIONAM\nOS PONTOS?',
    description: 'Você ganha pontos ao se cadastrar no nosso clube e informando o CPF no ato da compra.',
  },
  value: 'R$ {{value}} = 1 ponto',
  description:
    'Com os pontos, você pode comprar vouchers que te dão descontos nas compras, nas nossas lojas.',
  works: {
    title: 'COMO UTILIZAR O\nVOUCHER?',
    description: 'Para utilizar, junte a quantidade necessária de pontos e aperte em',
    end: ' “TROCAR”.',
  },
  desc: 'Depois de escolher em qual loja você deseja receber o desconto, é só inserir o seu CPF no ato do pagamento.',
  valid: {
    description:
      'Caso você tenha dúvidas de como funciona o nosso sistema de pontuação, toque nesse botão, que fica no topo da tela.',
    title: 'INFORMAÇÕES ADICIONAIS',
    info1:
      '1. A validade dos pontos é **{{value}}** **{{year}}** após a aquisição, ou até o fim da campanha;',
    info2:
      '2. Não será realizado retorno de pontos em decorrência de uma devolução de compra ou produto à loja;',
    info3: '3. A campanha de pontos é válida até **{{date}}**, sujeito a alterações sem aviso prévio;',
  },
  rules: {
    title: 'Regras',
    message: {
      start: '(Confira as ',
      mid: 'regras',
      end: ' para saber como juntar e usar os pontos.)',
    },
  },
  metrics: {
    YEAR: 'ano',
    YEAR_plural: 'anos',
    MONTH: 'mês',
    MONTH_plural: 'meses',
    DAY: 'dia',
    DAY_plural: 'dias',
    HOUR: 'hora',
    HOUR_plural: 'horas',
  },
  button: 'Entendi',
};

/**
 * A new voucher can be activated only after the active one is used or cancelled, which is what
 * active_voucher.subtitle explains. The cancel sheet and cancelation_success both state that the
 * spent points come back, so the two must change together if that rule does. message_bottom_start
 * and message_bottom_end are two halves of one sentence, kept apart so that something can stand
 * between them.
 */
export const pointsMain = {
  title: 'Pontos',
  header: {
    title: 'Você tem',
    points: '{{points}} pontos',
    last_update: 'Última atualização: {{date}}',
    vouchers_title: 'VOUCHER DE DESCONTO',
    history_button: 'HISTÓRICO DE PONTUAÇÃO',
  },
  empty_list: {
    title: 'No momento, não temos vouchers disponíveis.',
    subtitle: 'Mas logo virão ótimos descontos para você desfrutar',
  },
  confirm_cancel_sheet: {
    title: 'Cancelamento de voucher',
    message_top: 'Você está para cancelar o seguinte voucher:',
    message_bottom_start: 'Ativado para',
    message_bottom_end: 'no dia {{date}}',
    disclaimer: '(Ao cancelar, os pontos gastos serão retornados e você poderá ativar um novo voucher.)',
    button_no: 'Não',
    button_yes: 'Sim',
  },
  active_voucher: {
    title: 'VOUCHER ATIVO',
    subtitle: 'Utilize o voucher atual para poder ativar um novo.',
    store_valid: 'Válido para a loja',
    expiration: 'até {{date}}',
    cancel_button: 'CANCELAR VOUCHER',
  },
  cancelation_success: 'Seu voucher foi cancelado.\nOs pontos gastos foram devolvidos.',
};

/**
 * balance_labels is read by position: balance, voucher price, remaining balance. With 500 points
 * and a voucher of 200, the matching figures are 500, 200 and 300, so reordering the labels would
 * put them beside the wrong numbers. success_sheet.message is likewise an ordered pair whose
 * second part continues the sentence of the first.
 */
export const voucherActivation = {
  title: 'Voucher',
  message: 'Você está prestes a ativar o desconto de {{value}} por {{points}} pontos.',
  points_abbreviated: 'pts.',
  balance_labels: ['Seu saldo', 'Preço do voucher', 'Saldo restante'],
  dates: {
    activation: 'Data da ativação: {{date}}',
    expiration: 'Data de validade: {{date}}',
  },
  unit_selection: {
    message: 'Confirme a loja onde vai ser utilizado o voucher',
    warning: '(O Voucher só poderá ser utilizado na loja selecionada. Ele não valerá em outra loja.)',
  },
  success_sheet: {
    title: 'SEU VOUCHER AGORA ESTÁ ATIVO!',
    message: ['Se dirija à loja', 'e use o seu CPF, no ato do pagamento, para receber o desconto.'],
    confirm_button: 'OK',
  },
};

/**
 * Titles exist for more event kinds than messages do: points_blocked, for example, has a title
 * only, so a lookup in points_event_message must allow for no entry. The shape varies too, since
 * purchase and voucher_purchased are objects with separate lines while points_expired and
 * voucher_canceled are single strings. no_events_message speaks of one month without transactions,
 * whereas empty_list is for a user who has not spent points yet.
 */
export const pointsHistory = {
  title: 'Histórico',
  empty_list: {
    title: 'Você ainda não gastou pontos.',
    subtitle: 'Junte pontos e use para trocar por vouchers que te darão descontos!',
  },
  points_event_title: {
    purchase: 'Compra',
    purchase_canceled: 'Compra Cancelada',
    points_expired: 'Pontos expirados',
    points_blocked: 'Pontos bloqueados',
    points_campaign: 'Recebimento de pontos',
    points_readjusted: 'Pontos ajustados',
    voucher_purchased: 'Troca por voucher',
    voucher_canceled: 'Cancelamento de voucher',
    voucher_expired: 'Voucher expirado',
  },
  points_event_message: {
    purchase: {
      first_line: 'Loja: {{storeName}}',
      second_line: 'Total da compra: {{value}}',
      bonus_product: 'PRODUTO COM BÔNUS',
    },
    points_expired: 'Pontos que passaram da validade e não foram gastos',
    voucher_purchased: {
      first_line: 'Para a loja: {{storeName}}',
      second_line: 'Desconto: {{value}}',
    },
    voucher_canceled: 'Voucher cancelado: {{value}}',
  },
  event_date: 'Dia {{date}} - {{day}}',
  points_abbreviated: 'pts.',
  no_events_message: 'Não houve transações neste mês.',
};
