export interface MenuEntry {
  id: string;
  title: string;
  icon: string;
  half: 'shop' | 'club' | 'both';
  /** Left out if the retailer has a shop, because the shop has the same entry. */
  onlyWithoutShop?: boolean;
  /** An outside address. Without one, the entry opens the route with the same name as its id. */
  address?: string;
  partner?: 'CARRINHO_CERTO' | 'TALVERO' | 'VIP_COMMERCE';
}

type Row = [id: string, title: string, icon: string, more?: Partial<MenuEntry>];

const rowsOf = (half: MenuEntry['half'], rows: Row[]): MenuEntry[] =>
  rows.map(([id, title, icon, more]) => ({ id, title, icon, half, ...more }));

/** In the order of the menus. An app with only the shop or only the club shows the first two in its bottom bar. */
export const menuEntries: MenuEntry[] = [
  ...rowsOf('shop', [
    ['orders', 'Compras', 'order'],
    ['shopping_lists', 'Listas', 'shopping-list'],
    ['department', 'Departamentos', 'category'],
  ]),
  ...rowsOf('club', [
    ['club_offers', 'Ofertas', 'offer'],
    ['coupons_wallet', 'Cupons', 'coupon'],
    ['points', 'Pontos', 'points_ticket'],
    ['cashback', 'Cashback', 'cashback'],
    ['cashback_tutorial', 'Como funciona o cashback', 'interrogation'],
    ['raffle', 'Sorteios', 'clover'],
    ['FlyersScreen', 'Encartes', 'newspaper'],
    ['economizer', 'Quanto economizei', 'piggy-bank'],
    ['green_coupon', 'Cupom verde', 'scroll'],
    ['shopping_lists', 'Listas', 'shopping-list', { onlyWithoutShop: true }],
  ]),
  ...rowsOf('both', [
    ['stores', 'Nossas lojas', 'shopping-basket'],
    ['recipes', 'Receitas', 'book-open', { address: '/pages/receitas' }],
    ['coffee', 'Clube do café', 'ticket-alt', { address: '/pages/clube-do-cafe', partner: 'TALVERO' }],
    [
      'partner',
      'Loja parceira',
      'ecommerce_icon',
      { address: '/pages/loja-parceira', partner: 'VIP_COMMERCE' },
    ],
    ['contact_us', 'Fale conosco', 'contact_us'],
    ['work_us', 'Trabalhe conosco', 'mail'],
  ]),
];
