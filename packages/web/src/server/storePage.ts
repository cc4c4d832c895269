import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { GetServerSideProps, GetStaticProps } from 'next';
import { isNotFound } from '~/client/graphQLErrors';
import type { RouteName } from '~/navigation/routeNames';
import type { Store } from '~/graphql/stores/storeFragment';
import { EWebHeaderType } from '../header/headerType';
import { pageProps, type About, type PageProps } from './pageProps';
import { openRetailer, type Retailer } from './retailer';

type Params = Record<string, string>;

interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
}

/** Holds the variables to the document's own. */
export const question = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: NoInfer<Variables>,
): Question => ({ query, variables });

export interface Asked {
  store: Store;
  params: Params;
  client: ApolloClient;
}

interface StorePage {
  name: RouteName;
  headerType?: EWebHeaderType;
  /** Turns the address into the route's parameters. */
  params?: (asked: Asked) => Params | Promise<Params>;
  /** What the page is about: without an answer there is no page. */
  subject?: (asked: Asked) => Question;
  /** What the page's blocks ask for. One that can't be had leaves its block to the browser. */
  questions?: (asked: Asked) => Question[];
  /** Nothing when the page is about a record that doesn't exist. */
  about: (asked: Asked) => About | null | undefined;
}

/** In seconds, until a stored page is drawn anew. */
const freshFor = 60;
/** The same for the way to the root: once the shop is open again, the root sends its customers back here. */
const closedFor = 1;

async function ask(client: ApolloClient, { query, variables }: Question) {
  try {
    await client.query({ query, variables });
  } catch (error) {
    console.warn('A block of a page could not be had:', error);
  }
}

/** Whether the record exists. Anything else that goes wrong fails the page, which can be tried again. */
async function findSubject(client: ApolloClient, { query, variables }: Question) {
  try {
    await client.query({ query, variables });
    return true;
  } catch (error) {
    if (isNotFound(error)) return false;
    throw error;
  }
}

const nowhere = { storeId: '', slug: '', route: { name: 'stores_root', params: {} } } as const;

/** In place of a page: why there is none, in the retailer's own look. */
export const insteadOfPage = (retailer: Retailer, instead: 404 | 503, place: Partial<PageProps> = {}) =>
  pageProps(retailer, {
    ...nowhere,
    ...place,
    instead,
    about: { title: retailer.values.APP_NAME, isPrivate: true },
    headerType: instead === 503 ? EWebHeaderType.HEADLESS : EWebHeaderType.FULL,
  });

async function drawPage(page: StorePage, retailer: Retailer, store: Store, given: Params) {
  const { client } = retailer;
  const params = (await page.params?.({ client, store, params: given })) ?? given;
  const asked = { client, store, params };
  const blocks = Promise.all((page.questions?.(asked) ?? []).map((one) => ask(client, one)));
  const isThere = !page.subject || (await findSubject(client, page.subject(asked)));
  await blocks;
  const about = isThere && page.about(asked);
  const { headerType = EWebHeaderType.FULL } = page;
  const place = { storeId: store.id, slug: store.slug ?? '', route: { name: page.name, params } };
  return about ? pageProps(retailer, { ...place, about, headerType }) : insteadOfPage(retailer, 404, place);
}

const storeOf = ({ stores }: Retailer, slug: string) => stores.find((store) => store.slug === slug);

/** A page that is drawn once and stored for everybody. It can't say that the shop is closed: the root does. */
export const storedPage =
  (page: StorePage): GetStaticProps<PageProps> =>
  async (context) => {
    const { tenant, store: slug, ...given } = context.params as Params;
    const retailer = await openRetailer(tenant);
    if (!retailer) return { notFound: true };
    if (!retailer.isOpen) return { redirect: { destination: '/', permanent: false }, revalidate: closedFor };
    const store = storeOf(retailer, slug);
    if (!store) return { notFound: true, revalidate: freshFor };
    return { props: await drawPage(page, retailer, store, given), revalidate: freshFor };
  };

/** A page that is drawn for each request. */
export const livePage =
  (page: StorePage): GetServerSideProps<PageProps> =>
  async ({ params, query, res }) => {
    const { tenant, store: slug } = params as Params;
    const retailer = await openRetailer(tenant);
    if (!retailer) return { notFound: true };
    const store = storeOf(retailer, slug);
    const given = Object.fromEntries(
      // what is given twice or in pieces is part of the path, or nothing that a page asks for
      Object.entries(query).flatMap(([name, value]) =>
        typeof value === 'string' && !['tenant', 'store'].includes(name) ? [[name, value]] : [],
      ),
    );
    const props = !retailer.isOpen
      ? insteadOfPage(retailer, 503)
      : store
        ? await drawPage(page, retailer, store, given)
        : insteadOfPage(retailer, 404);
    if (props.instead) res.statusCode = props.instead;
    if (props.instead === 503) res.setHeader('retry-after', '60');
    return { props };
  };
