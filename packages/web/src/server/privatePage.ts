/*
 * Turns a request for a private address into a missing page, a redirect or a rendered page. The
 * path is looked up first, then the token cookie is compared with the visitors that the page is
 * meant for, and only a request that passes both reaches livePage.
 */
import type { GetServerSideProps } from 'next';
import { textOf } from '~/components/kit/Text/Text';
import { routerMap } from '~/router/routerMap';
import { EWebHeaderType } from '../header/headerType';
import { privatePageAt } from '../navigation/privatePages';
import { storePath } from '../navigation/storePaths';
import type { PageProps } from './pageProps';
import { livePage } from './storePage';

/** Serves the pages below "/checkout" or "/conta". Guests are redirected to the login, and customers away from it. */
export const privatePage =
  (part: 'checkout' | 'conta'): GetServerSideProps<PageProps> =>
  async (context) => {
    const { tenant: _, store, page: parts, ...query } = context.query as Record<string, string>;
    // Joins one part or several alike: "conta" with the parts "a" and "b" gives "/conta/a/b".
    const path = `/${part}/${[parts].flat().join('/')}`;
    const page = privatePageAt(path);
    if (!page) return { notFound: true };

    const isCustomer = Boolean(context.req.cookies.token);
    // Set before the redirects, because they depend on the cookie too and must not be stored for
    // others.
    context.res.setHeader('cache-control', 'private, no-store');
    const redirect = (destination: string) => ({ redirect: { destination, permanent: false } });
    if (page.visitors === 'customers' && !isCustomer) {
      // Packs path and query into one parameter, so the query isn't mixed with the login's own.
      const next = path + (Object.keys(query).length ? `?${new URLSearchParams(query)}` : '');
      return redirect(storePath(store, `/conta/login?${new URLSearchParams({ next })}`));
    }
    if (page.visitors === 'guests' && isCustomer) return redirect(storePath(store, query.next));

    const title = page.tab ?? routerMap[page.route].stack.title;
    const isList = page.route === 'shopping_list_details'; // no other page takes a title from its address
    return livePage({
      name: page.route,
      headerType: EWebHeaderType.COMPACT,
      // The page's own parameters come last and win over those of the same name in the address.
      params: ({ params }) => ({ ...params, ...page.params }),
      about: ({ store, params }) => ({
        title: [(isList && params.list_name) || (title?.trim() && textOf(title)), store.name]
          .filter(Boolean)
          .join(' - '),
        isPrivate: true,
      }),
    })(context);
  };
