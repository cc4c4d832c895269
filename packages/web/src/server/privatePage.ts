import type { GetServerSideProps } from 'next';
import { textOf } from '~/components/kit/Text/Text';
import { routerMap } from '~/router/routerMap';
import { EWebHeaderType } from '../header/headerType';
import { privatePageAt } from '../navigation/privatePages';
import { storePath } from '../navigation/storePaths';
import type { PageProps } from './pageProps';
import { livePage } from './storePage';

/** The pages below "/checkout" or "/conta", each for those whom it concerns. */
export const privatePage =
  (part: 'checkout' | 'conta'): GetServerSideProps<PageProps> =>
  async (context) => {
    const { tenant: _, store, page: parts, ...query } = context.query as Record<string, string>;
    const path = `/${part}/${[parts].flat().join('/')}`;
    const page = privatePageAt(path);
    if (!page) return { notFound: true };

    const isCustomer = Boolean(context.req.cookies.token);
    context.res.setHeader('cache-control', 'private, no-store');
    const leave = (destination: string) => ({ redirect: { destination, permanent: false } });
    if (page.visitors === 'customers' && !isCustomer) {
      const next = path + (Object.keys(query).length ? `?${new URLSearchParams(query)}` : '');
      return leave(storePath(store, `/conta/login?${new URLSearchParams({ next })}`));
    }
    if (page.visitors === 'guests' && isCustomer) return leave(storePath(store, query.next));

    const title = page.tab ?? routerMap[page.route].stack.title;
    return livePage({
      name: page.route,
      headerType: EWebHeaderType.COMPACT,
      params: ({ params }) => ({ ...params, ...page.params }),
      about: (asked) => ({
        title: [title?.trim() && textOf(title), asked.store.name].filter(Boolean).join(' - '),
        isPrivate: true,
      }),
    })(context);
  };
