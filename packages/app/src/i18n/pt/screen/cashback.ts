/**
 * Portuguese texts for cashback: the tutorial, the balance with its offers, and the step that
 * turns the balance into a discount on the next purchase. clubScreens.ts collects the three
 * objects under keys that begin with cashback_. The slot {{value}} changes meaning from text to
 * text: in money.question it is the balance on offer, in info_box the amount by which the purchase
 * must exceed the discount.
 */
export const cashbackTutorial = {
  title: 'Cashback',
  header: 'COMO FUNCIONA O CASHBACK?',
  infoSale:
    'Alguns produtos dão cashback. Ao comprar esses produtos, parte do valor é retornado para você utilizar nas próximas compras.',
  money: {
    you_have: 'Você tem',
    cash: {
      start: 'em **cashback**',
    },
    question: 'Gostaria de utilizar o valor de **{{value}}** para\ndescontar na próxima compra?',
    activated: 'UTILIZAR O CASHBACK',
  },
  info: 'Com esse saldo, você receberá um desconto na próxima compra, ao apertar em **“UTILIZAR O CASHBACK”**.',
  info_box:
    'Apresente o número do CPF no caixa, no ato da compra para a operação ser feita.\n\nO desconto somente será aplicado caso o valor da compra seja **{{value}} maior** que o valor de desconto.',
  help: 'Caso tenha dúvidas de como funciona o nosso sistema de cashback, toque nesse botão.',
  extra: {
    title: 'INFORMAÇÕES ADICIONAIS',
    one: '1. A campanha de cashback é válida até **{{date}}**, sujeito a alterações sem aviso prévio;',
  },
  button: 'Entendi',
};

/**
 * messages is a list in both disclaimers, with two entries in one and a single entry in the other,
 * so it has to be walked through rather than read as one string. In the second activated entry
 * {{value}} is a minimum that counts as reached when equal: with R$ 50,00, a purchase of exactly
 * R$ 50,00 qualifies.
 */
export const cashbackMain = {
  title: 'Cashback',
  header: {
    cashback_top: 'Você tem',
    cashback_bottom: 'em **cashback**',
    question: 'Gostaria de utilizar o valor de **{{value}}** para descontar na próxima compra?',
    disclaimer_activated: {
      title: 'COMO RECEBER O DESCONTO?',
      messages: [
        'Apresente o número do CPF na caixa, no ato da compra para a operação ser feita.',
        'O total da sua compra deve ser de **{{value}}**, igual ou maior, para que o saldo do seu cashback seja aplicado como desconto.',
      ],
    },
    disclaimer_no_balance: {
      messages: ['Faça compras de produtos que dão cashback, para poder utilizar na próxima compra.'],
    },
    button: 'UTILIZAR CASHBACK',
    button_disabled: 'DESCONTO DE CASHBACK ATIVO',
  },
  sales: {
    title: 'ALGUMAS OFERTAS QUE DÃO CASHBACK',
    disclaimer: 'Ofertas válidas enquanto durarem os estoques.',
    cashback: '**{{value}}** de volta',
    show_more: 'Clique e confira outras ofertas que dão cashback!',
    empty_list: {
      title: 'No momento não temos ofertas com cashback',
      message: 'Estamos preparando e logo virão ofertas que te darão cashback',
    },
  },
};

/**
 * message and disclaimer_message both use {{value}}, but for different amounts: the balance being
 * spent and the lowest purchase total that allows the discount. The warning only helps if it is
 * read before confirming, since it says the operation cannot be cancelled.
 */
export const cashbackActivation = {
  title: 'Ativar cashback',
  balance: 'Seu saldo de cashback',
  message: 'Você está prestes a utilizar o seu saldo de **{{value}}** como desconto na próxima compra.',
  disclaimer_message:
    'O total da sua compra deve ser de {{value}}, igual ou maior, para que o saldo do seu cashback seja aplicado como desconto.',
  warning: 'Ao concluir a operação, ela não poderá ser cancelada.',
  activation_success: 'Seu cashback foi ativado com sucesso!',
};
