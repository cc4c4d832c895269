import type { RouteName } from '~/navigation/routeNames';

interface PrivatePage {
  route: RouteName;
  /** Everybody else is sent away. */
  visitors?: 'customers' | 'guests';
  /** The browser's tab tells more than the page's heading. */
  tab?: string;
  /** What the page's address says of the route. */
  params?: Record<string, string>;
}

const forCustomers = (route: RouteName, tab?: string): PrivatePage => ({ route, visitors: 'customers', tab });

/**
 * The pages that are one customer's own: the app's screens, drawn in the browser. What stands in brackets is a parameter
 * of the route.
 */
export const privatePages: Record<string, PrivatePage> = {
  '/checkout/carrinho': forCustomers('cart'),
  '/checkout/etapa-horario-entrega': forCustomers('checkout'),
  '/checkout/etapa-pagamento': forCustomers('checkout_payment_method'),
  '/checkout/etapa-resumo': forCustomers('checkout_summary'),
  '/checkout/pix': forCustomers('pix'),
  '/checkout/entrega': { route: 'delivery_type', tab: 'screen.delivery_type.title' },
  '/checkout/loja': { route: 'select_store', tab: 'screen.select_store.title' },
  '/conta/login': { route: 'auth', visitors: 'guests', tab: 'component.web.forms.auth.login.username.title' },
  '/conta/cadastro': { route: 'register', visitors: 'guests' },
  '/conta/recuperar-senha': {
    route: 'auth',
    visitors: 'guests',
    tab: 'screen.web.password_recovery.title',
    params: { form: 'recovery' },
  },
  '/conta/dados-pessoais': forCustomers('my_profile', 'screen.my_profile.title_web'),
  '/conta/meus-enderecos': forCustomers('my_addresses'),
  '/conta/endereco': forCustomers('address_form', 'screen.address_form.address'),
  '/conta/endereco/busca': forCustomers('address', 'screen.address_form.address'),
  '/conta/endereco/mapa': forCustomers('address_map', 'screen.address_form.address'),
  '/conta/pedidos': forCustomers('orders'),
  '/conta/pedido/[id]': forCustomers('order_details'),
  '/conta/alterar-senha': forCustomers('change_password', 'screen.checkout.summary.change_password'),
  '/conta/cupom-verde': forCustomers('green_coupon'),
  '/conta/listas': forCustomers('shopping_lists'),
  '/conta/lista/[id]': forCustomers('shopping_list_details'),
};

/** Whether the app's route is a page on which somebody logs in. */
export const isForGuests = (route: string) =>
  Object.values(privatePages).some((page) => page.route === route && page.visitors === 'guests');

/** The page at a path below the store's, with what the path says. */
export function privatePageAt(path: string): PrivatePage | undefined {
  if (path in privatePages) return privatePages[path];
  const end = path.lastIndexOf('/');
  const page = privatePages[`${path.slice(0, end)}/[id]`];
  return page && { ...page, params: { id: path.slice(end + 1) } };
}
