import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { GetServerSideProps, GetStaticProps } from 'next';
import type { ParsedUrlQuery } from 'node:querystring';
import { isNotFound } from '~/client/graphQLErrors';
import { textOf } from '~/components/kit/Text/Text';
import type { RouteName } from '~/navigation/routeNames';
import type { Store } from '~/graphql/stores/storeFragment';
import { EWebHeaderType } from '../header/headerType';
import { pageProps, type About, type PageProps } from './pageProps';
import { openRetailer, type Retailer } from './retailer';

type Params = Record<string, string>;

interface PageQuery {
  query: DocumentNode;
  variables?: OperationVariables;
}

/** Lets the compiler check the variables against the query. */
export const pageQuery = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: NoInfer<Variables>,
): PageQuery => ({ query, variables });

/** The argument of the functions in a `StorePage`. */
export interface PageRequest {
  store: Store;
  params: Params;
  client: ApolloClient;
}

/** Describes how the server makes a kind of page. */
interface StorePage {
  name: RouteName;
  headerType?: EWebHeaderType;
  /** Turns the parameters in the address into those of the route. */
  params?: (request: PageRequest) => Params | Promise<Params>;
  /** Loads the record that the page shows. Without it there is no page. */
  mainQuery?: (request: PageRequest) => PageQuery;
  /** Load the data of the page's blocks. If one fails, the browser tries again for its block. */
  queries?: (request: PageRequest) => PageQuery[];
  /** Returns nothing if the record doesn't exist. */
  about: (request: PageRequest) => About | null | undefined | Promise<About | undefined>;
}

/** Seconds until a stored page is rendered again. */
const refreshAfter = 60;
/** Seconds until a stored redirect to the root page is checked again. */
const checkClosedAfter = 1;

/**
 * Where the stored pages of a closed shop redirect to. Once the shop has reopened, the root page leads customers back to
 * their store, whose page still redirects until the server has rendered it again. "closed" asks the root page to wait
 * for that, because the browser would be sent round in circles.
 */
const closedPage = '/?closed=1';

async function loadBlock(client: ApolloClient, { query, variables }: PageQuery) {
  try {
    await client.query({ query, variables });
  } catch (error) {
    console.warn('A block of a page could not be loaded:', error);
  }
}

/** Returns whether the record exists. Any other error fails the page, and the customer can try again. */
async function loadRecord(client: ApolloClient, { query, variables }: PageQuery) {
  try {
    await client.query({ query, variables });
    return true;
  } catch (error) {
    if (isNotFound(error)) return false;
    throw error;
  }
}

const noStore = { storeId: '', slug: '', route: { name: 'stores_root', params: {} } } as const;

const errorTitles = { 404: 'component.web.missing_page.title', 503: 'screen.unavailable.title' } as const;

/** Tells in the retailer's own look that the page doesn't exist (404) or that the shop is closed (503). */
export const errorPage = (retailer: Retailer, errorStatus: 404 | 503, place: Partial<PageProps> = {}) =>
  pageProps(retailer, {
    ...noStore,
    ...place,
    errorStatus,
    about: { title: `${textOf(errorTitles[errorStatus])} - ${retailer.values.APP_NAME}`, isPrivate: true },
    headerType: errorStatus === 503 ? EWebHeaderType.HEADLESS : EWebHeaderType.FULL,
  });

async function loadPage(page: StorePage, retailer: Retailer, store: Store, addressParams: Params) {
  const { client } = retailer;
  const params = (await page.params?.({ client, store, params: addressParams })) ?? addressParams;
  const request = { client, store, params };
  const blocks = Promise.all((page.queries?.(request) ?? []).map((query) => loadBlock(client, query)));
  const exists = !page.mainQuery || (await loadRecord(client, page.mainQuery(request)));
  await blocks;
  const about = exists && (await page.about(request));
  const { headerType = EWebHeaderType.FULL } = page;
  const place = { storeId: store.id, slug: store.slug ?? '', route: { name: page.name, params } };
  return about ? pageProps(retailer, { ...place, about, headerType }) : errorPage(retailer, 404, place);
}

const storeOf = ({ stores }: Retailer, slug: string) => stores.find((store) => store.slug === slug);

/** The page for an address that leads nowhere. There is none at a host without a retailer. */
export async function missingPage(host: string, path: string) {
  const retailer = await openRetailer(host);
  if (!retailer) return;
  const store = storeOf(retailer, path.split(/[/?]/)[1]!);
  return errorPage(retailer, 404, store && { storeId: store.id, slug: store.slug! });
}

/**
 * A page that is rendered once and stored for everybody. A stored page can't answer with the status 503, so while the
 * shop is closed it redirects to the root page, which can.
 */
export const storedPage =
  (page: StorePage): GetStaticProps<PageProps> =>
  async (context) => {
    const { tenant, store: slug, ...addressParams } = context.params as Params;
    const retailer = await openRetailer(tenant);
    if (!retailer) return { notFound: true };
    if (!retailer.isOpen)
      return { redirect: { destination: closedPage, permanent: false }, revalidate: checkClosedAfter };
    const store = storeOf(retailer, slug);
    if (!store) return { notFound: true, revalidate: refreshAfter };
    return { props: await loadPage(page, retailer, store, addressParams), revalidate: refreshAfter };
  };

/** Leaves out parameters with several values: they are parts of the path, or given twice, which no page expects. */
function singleParams(query: ParsedUrlQuery) {
  const { tenant: _, store: __, ...params } = query;
  const single = Object.entries(params).filter((entry) => typeof entry[1] === 'string');
  return Object.fromEntries(single) as Params;
}

/** A page that is rendered for each request. */
export const livePage =
  (page: StorePage): GetServerSideProps<PageProps> =>
  async ({ params, query, res }) => {
    const { tenant, store: slug } = params as Params;
    const retailer = await openRetailer(tenant);
    if (!retailer) return { notFound: true };
    if (!retailer.isOpen) {
      res.statusCode = 503;
      res.setHeader('retry-after', '60');
      return { props: errorPage(retailer, 503) };
    }
    const store = storeOf(retailer, slug);
    const props = store
      ? await loadPage(page, retailer, store, singleParams(query))
      : errorPage(retailer, 404);
    if (props.errorStatus) res.statusCode = props.errorStatus;
    return { props };
  };
