/**
 * Gives the Portuguese texts for what a customer has saved at a store, for the purchase history
 * behind it and for the green coupons. Spaces inside the double braces make no difference to the
 * table test, which reads "{{ name }}" and "{{name}}" as the same parameter.
 */
export const economizer = {
  header: {
    title: 'Economizômetro',
    subtitle: 'Comprando no {{ name }} você conseguiu poupar:',
    total_saved: 'TOTAL ECONOMIZADO',
  },
  empty_screen: {
    title: 'Nenhuma compra realizada nessa loja',
    subtitle:
      'Aproveite para dar uma olhada nas ofertas do clube e faça compras na loja física para ver o quanto economizou.',
  },
  purchases_with_date: '{{purchases}} COMPRAS ATÉ {{date}}',
  purchase_discount_label: 'Você economizou:',
};

export const economizerDetails = {
  title: 'Histórico de compras',
  order: 'Pedido n° {{id}} - {{date}}',
  labels: {
    subtotal: 'Subtotal',
    saved: 'Valor economizado',
    total: 'Total',
  },
  table_header: 'Produtos',
  table_item: {
    discount: '{{ discount }} de desconto',
  },
};

/**
 * A count of 1 reads "1 cupom" and 3 reads "3 cupons". The table test refuses a key in _plural
 * without its base key, so rename both together.
 */
export const greenCoupon = {
  title: 'Meus cupons',
  achievements: {
    title: 'Com o Zadev Edado o Supermercado {{store}} já preservou:',
    trees: 'árvores salvas',
    water: 'litros de água poupados',
    co2: 'gramas de CO₂ neutralizados',
    gas: 'ml de petróleo poupado',
    total: 'cupons verdes emitidos',
  },
  no_coupons: 'Não há cupons para exibir',
  coupons: '{{count}} cupom',
  coupons_plural: '{{count}} cupons',
};
