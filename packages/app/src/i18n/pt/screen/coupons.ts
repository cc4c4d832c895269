/**
 * Portuguese texts for discount coupons: the wallet, the details of one coupon, entering a code
 * and the history. Together they follow a coupon from redeemed to available, active, and finally
 * consumed or expired. available_coupon and available_coupon_plural are a pair in the i18next
 * plural style, selected by {{count}}: 1 reads "1 CUPOM DISPONÍVEL" and 3 reads "3 CUPONS
 * DISPONÍVEIS". The _plural ending is therefore part of the lookup and must stay when a key is
 * renamed.
 */
export const couponsWallet = {
  header_right: 'Histórico',
  header: {
    title: 'Cupom de desconto',
    subtitle:
      'Aqui você pode gerenciar seus cupons: veja o ativado, os disponíveis e adicione novos códigos.',
    cta_area: {
      title: 'Possui cupom de desconto?',
      subtitle: 'Promocional ou de indicação',
      button: 'Inserir',
    },
  },
  load_error: 'Não foi possível carregar sua carteira de cupons',
  section_title: {
    active_coupon: 'CUPOM ATIVO',
    available_coupon: '{{count}} CUPOM DISPONÍVEL',
    available_coupon_plural: '{{count}} CUPONS DISPONÍVEIS',
  },
  card: {
    see_conditions_btn: 'Ver condições',
    description: '**{{ value }}** para pedidos acima de {{ minOrder }}',
    activate_btn: 'Ativar',
    inactivate_btn: 'Desativar',
    details: {
      code: '- Código: {{ code }}',
      validity: '- Válido no período de: {{ start }} - {{ finish }}',
    },
    state_info: {
      activated_at: 'Ativado {{ dateTime }}',
      consumed_at: 'Consumido {{ dateTime }}',
      expired: 'Expirado',
    },
  },
  empty_list: {
    subtitle:
      'Não se preocupe! Continue explorando e, se tiver um código, insira-o agora. Novos cupons estão a caminho!',
    title: 'Ainda não tem cupons?',
  },
};

/**
 * Only one coupon can be active, so change_requested asks before replacing the current one, and
 * confirm_inactivation warns that the coupon must be activated again before use. The product texts
 * depend on the required quantity: 1 gives the fixed wording "uma unidade", while 3 gives "pelo
 * menos 3 unidades". A coupon without a product list needs body_without_products, because both
 * other texts demand a listed product. fail reports an activation that went wrong, whereas missing
 * reports a coupon that could not be opened at all.
 */
export const couponDetails = {
  title: 'DETALHES CUPOM DE DESCONTO',
  expiration: '- Válido até {{ dateTime }} (horário de Brasília)',
  info: {
    reward: {
      title: 'Recompensa',
      body: 'A utilização deste cupom de desconto oferece {{ value }} para compras que atinjam no mínimo {{ minimumValue }}.',
    },
    conditions: {
      title: 'Condições',
      body: '● Só um cupom pode ficar ativo por vez, e ele precisa ser ativado antes de a compra ser fechada no caixa.\n● Cada cupom vale uma única vez. Se a compra for cancelada, o desconto não é devolvido nem passa para outra compra.\n● A compra precisa atingir o valor mínimo, ser feita em uma loja participante e ter os produtos válidos.\n\nConfira se a sua compra atende a todas as condições para garantir o desconto.',
    },
    stores: {
      title: 'Lojas Participantes',
      body: 'Este cupom é válido em uma seleção de lojas participantes. Certifique-se de verificar se a loja que você pretende visitar está incluída na lista a seguir:',
    },
    products: {
      title: 'Produtos Válidos',
      body_without_products: 'Este cupom é aplicável a todos os produtos na loja.',
      body_with_products:
        'Para usar o cupom, é preciso comprar pelo menos uma unidade de um dos produtos da lista abaixo:',
      body_with_products_plural:
        'Para usar o cupom, é preciso comprar pelo menos {{ count }} unidades de um ou mais produtos da lista abaixo:',
    },
  },
  activated_at: 'Ativado {{ dateTime }}',
  activate_btn: 'Ativar cupom',
  inactivate_btn: 'Desativar cupom',
  go_to_wallet_btn: 'Ir para a carteira de cupons',
  change_requested: {
    title: 'Deseja substituir o cupom ativo?',
    body_1:
      'Você já possui um cupom ativo. Ao ativar este novo cupom, ele substituirá o anterior, pois só é possível ter um cupom ativo por vez.',
    body_2: 'Deseja continuar e substituir o cupom atual?',
    continue_btn: 'Continuar, quero substituir',
    negative_btn: 'Não quero substituir',
  },
  confirm_inactivation: {
    title: 'Deseja desativar o cupom ativo?',
    body: 'Tem certeza de que deseja desativar o cupom de desconto? Isso significa que você precisará ativá-lo novamente para usá-lo em suas compras.',
    continue_btn: 'Continuar, quero desativar',
    negative_btn: 'Não quero desativar',
  },
  inactivated: {
    title: 'Cupom desativado',
    body: 'Seu cupom foi desativado, para fazer uma compra com desconto ative algum cupom.',
  },
  submitting: {
    title: 'Ativando cupom...',
    body: 'Aguarde um momento enquanto ativamos o seu cupom.',
  },
  success: {
    title: 'Cupom ativado!',
    body: 'Seu cupom foi ativado com sucesso e está pronto para ser usado.',
    home_btn: 'Ir para a home',
  },
  fail: {
    title: 'Deu ruim!',
    body: 'Tivemos algum problema para ativar o seu cupom...',
  },
  missing: {
    title: 'Não foi possível abrir o cupom',
    body: 'Tente novamente ou confira se ele ainda está na sua carteira.',
  },
};

/**
 * The groups match the stages of redeeming a code: idle, validating, then success or fail. Success
 * means that the coupon now belongs to the user, not that it is active, which is why subtitle_2
 * still offers activation now or later. The fail text names several possible causes at once, so it
 * fits a refusal whose exact reason is not known.
 */
export const couponRegister = {
  title: 'INSERIR CUPOM DE DESCONTOS',
  idle: {
    title: 'Inserir código do cupom',
    subtitle: 'Escreva o código do cupom de desconto ou cupom por indicação no campo abaixo:',
    placeholder: 'Ex: DESCONTO20',
    button: 'Resgatar cupom',
  },
  validating: {
    title: 'Carregando cupom...',
    subtitle: 'Aguarde um momento enquanto validamos seu código de cupom.',
  },
  success: {
    title: 'Parabéns!',
    subtitle_1: 'Cupom resgatado com sucesso',
    subtitle_2: 'Esse cupom já é seu! Veja as condições dele e o ative agora ou mais tarde.',
    button_conditions: 'Ver condições',
    button_wallet: 'Ir para a carteira de cupons',
  },
  fail: {
    title: 'O cupom não pode ser aplicado',
    subtitle:
      'Pode ser que o cupom esteja indisponível, tenha expirado ou não se aplique à sua seleção. Verifique o código e tente novamente.',
    button_new_coupon: 'Inserir um novo cupom',
    button_wallet: 'Ir para a carteira de cupons',
  },
};

/**
 * consumed and expired are keys in both select and empty_list, so one tab value can pick the tab
 * label and its empty state. Renaming one of them means renaming it in both places.
 */
export const couponsHistory = {
  header: {
    title: 'Histórico de cupons',
    subtitle:
      'Através da navegação por abas você pode ver os cupons que já utilizou e também aqueles que expiraram.',
  },
  select: {
    consumed: 'CUPONS CONSUMIDOS',
    expired: 'CUPONS EXPIRADOS',
  },
  empty_list: {
    consumed: {
      title: 'Comece a economizar',
      subtitle:
        'Seu histórico de cupons consumidos está vazio. Fique de olho na sua carteira de cupons e comece a economizar.',
    },
    expired: {
      title: 'Atenção às datas',
      subtitle:
        'Seu histórico de cupons expirados está vazio. Fique de olho nas datas de validade dos cupons que você resgatar, quando eles expirarem, aparecerão aqui.',
    },
  },
};
