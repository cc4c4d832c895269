/**
 * Words the raffle screens in Portuguese: the current raffle with its rules and the customer's
 * coupons, the details with prizes and results, and the products that give coupons. The entries
 * under messages each describe one way to earn coupons, so the key has to fit the raffle's rule.
 * With a value of 5, by_selected_items_quantity reads "a cada 5 unidades", while its _singular
 * form is for 1. The ending _individual isn't always a singular: for participant_product it means
 * one coupon for a purchase above the value. "**" marks bold and needs a partner, or the table
 * test reports the text.
 */
export const raffle = {
  title: 'Sorteio',
  date: 'Data de início: {{date}}',
  empty_list: {
    title: 'Estamos preparando os próximos sorteios',
    subtitle:
      'No momento não há uma campanha de sorteio rolando, mas logo você poderá concorrer a grandes prêmios. Fique ligado no aplicativo.',
  },
  finished_label: 'SORTEIO ENCERRADO',
  rules: {
    title: 'Regras',
    participation_period: 'Período de participação',
    authorization_number: 'Número de autorização do sorteio',
    maximum_amount_coupons: 'Quantidade máxima de cupons por pessoa',
    android_disclaimer: 'O Google play store não tem nenhum vínculo com o sorteio.',
    apple_disclaimer: 'A Apple não tem nenhum vínculo com o sorteio.',
    open_pdf_rules: 'Abrir o PDF das regras do Sorteio',
    to: 'a',
    how_to_participate: {
      title: 'Como participar?',
      messages: {
        by_coupon_total_value: 'Você recebe um cupom a cada {{value}} em compras.',
        by_selected_items_value:
          'Você recebe um cupom a cada {{value}} em compras de produtos selecionados da promoção.',
        by_coupon_total_value_participant_product:
          'Você recebe um cupom a cada {{value}} em compras dos produtos participantes.',
        by_coupon_total_value_participant_product_individual:
          'Você recebe um cupom nas compras acima de {{value}} contendo pelo menos um produto participante.',
        by_selected_items_quantity:
          'Você recebe um cupom a cada {{value}} unidades de produtos selecionados da promoção.',
        by_selected_items_quantity_singular:
          'Você recebe um cupom a cada {{value}} unidade de produto selecionado da promoção.',
        by_coupon_total_value_accelerator_product_add:
          'Você recebe um cupom a cada {{value}} em compras, levando um produto participante ganhe {{acceleration_value}} números da sorte extras.',
        by_coupon_total_value_accelerator_product_add_individual:
          'Você recebe um cupom a cada {{value}} em compras, levando um produto participante ganhe {{acceleration_value}} número da sorte extra.',
        by_coupon_total_value_accelerator_product_multiply:
          'Você recebe um cupom a cada {{value}} em compras, levando um produto participante ganhe {{acceleration_value}} vezes mais números da sorte.',
        by_coupon_total_value_accelerator_product_multiply_individual:
          'Você recebe um cupom a cada {{value}} em compras, levando um produto participante ganhe {{acceleration_value}} número da sorte.',
      },
    },
  },
  coupons: {
    title: 'Meus cupons',
    limit_coupons: 'Limite de cupons por CPF nesse sorteio: **{{limit}}**.',
    total_coupons: 'Você possui **{{totalCoupons}} cupons** desse sorteio.',
    last_update: 'Última atualização: {{date}}',
    empty_list: {
      title: 'No momento, você não possui cupons.',
      subtitle: 'Participe do sorteio para concorrer a grandes prêmios.',
    },
  },
  web_view: {
    title: 'Regras do sorteio',
    bad_request: 'Não foi possível abrir as regras. Tente novamente.',
  },
};

/**
 * The disclaimer is an array, so its texts get their positions as keys, here one ending in
 * "disclaimer.0". A second entry would end in "disclaimer.1" and need an English text too. The 5
 * days in it are plain words, not a parameter, so a different deadline means editing the sentence.
 * In prizes, date_label tells apart a raffle with a single draw from one with several, where the
 * first and the next draw have their own labels. The "\n" in the result titles starts a second
 * line.
 */
export const raffleDetails = {
  number: 'nº {{number}}',
  date: 'Período de participação de {{startDate}} até {{endDate}}',
  coupons_button: 'MEUS CUPONS',
  products_button: 'PRODUTOS VIGENTES',
  rules: 'Regras do sorteio',
  folded_description_action: {
    expand: 'Ver mais',
    collapse: 'Ver menos',
  },
  prizes: {
    title: 'PREMIAÇÃO',
    date_label: {
      first: 'Data do primeiro sorteio:',
      next: 'Data do próximo sorteio:',
      single: 'Data do sorteio:',
    },
    disclaimer: [
      'Para o seu cupom ser elegível a um dos sorteios, ele deve ser gerado, pelo menos 5 dias antes da data do sorteio.',
    ],
    labels: {
      coming_soon: {
        title: 'DIA DO SORTEIO',
        description: 'LOGO LOGO VOCÊ SABERÁ O RESULTADO',
      },
      finished: {
        title: 'PRÊMIO SORTEADO',
        description: 'TOQUE PARA CONFERIR O RESULTADO',
      },
    },
  },
  result_sheet: {
    winner: {
      title: 'Parabéns!\nVocê foi o sorteado!',
      message: 'Espere ou entre em contato com a loja para mais detalhes.',
    },
    lose: {
      title: 'Que pena.\nNão foi desta vez.',
      message: 'Acumule mais cupons, para aumentar as suas chances, e aguarde por novos sorteios.',
    },
  },
};

/**
 * The rules_ parts form one sentence in the order start, mid, end: "(Confira as regras para saber
 * as condições para receber os cupons.)". They're separate so that "regras" can be shown
 * differently from the rest. The space at the end of the first and at the start of the last keep
 * the words apart, and the brackets open and close in different parts.
 */
export const raffleProducts = {
  title: 'PRODUTOS VIGENTES',
  message: {
    first_line: 'Esses são os produtos que dão cupons.',
    rules_start: '(Confira as ',
    rules_mid: 'regras',
    rules_end: ' para saber as condições para receber os cupons.)',
  },
};
