import type { RouteName } from '~/navigation/routeNames';

interface PrivatePage {
  route: RouteName;
  /** Who may open the page; others are redirected. Without it, everybody may. */
  visitors?: 'customers' | 'guests';
  /** The title of the browser's tab, if it isn't the screen's own. */
  tab?: string;
  /** Parameters that the page's address gives the route. */
  params?: Record<string, string>;
}

const forCustomers = (route: RouteName, tab?: string): PrivatePage => ({ route, visitors: 'customers', tab });

/**
 * The pages that show one customer's own data, by their path below the store's. They are screens of the app, rendered in
 * the browser. Brackets enclose a parameter of the route.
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
    params: { form: 'recovery', redirecting: 'true' },
  },
  '/conta/dados-pessoais': forCustomers('my_profile', 'screen.my_profile.title_web'),
  '/conta/meus-enderecos': forCustomers('my_addresses'),
  '/conta/endereco': forCustomers('address_form', 'screen.address_form.address'),
  '/conta/endereco/busca': forCustomers('address', 'screen.address.receive_at_home'),
  '/conta/endereco/mapa': forCustomers('address_map', 'screen.address_map.title'),
  '/conta/pedidos': forCustomers('orders'),
  '/conta/pedido/[id]': forCustomers('order_details'),
  '/conta/alterar-senha': forCustomers('change_password', 'screen.checkout.summary.change_password'),
  '/conta/cupom-verde': forCustomers('green_coupon'),
  '/conta/listas': forCustomers('shopping_lists'),
  '/conta/lista/[id]': forCustomers('shopping_list_details'),
};

/** Whether the route is a page for login or sign-up. */
export const isForGuests = (route: string) =>
  Object.values(privatePages).some((page) => page.route === route && page.visitors === 'guests');

/** Finds the page at a path below the store's. */
export function privatePageAt(path: string): PrivatePage | undefined {
  if (path in privatePages) return privatePages[path];
  const end = path.lastIndexOf('/');
  const page = privatePages[`${path.slice(0, end)}/[id]`];
  return page && { ...page, params: { id: path.slice(end + 1) } };
}
