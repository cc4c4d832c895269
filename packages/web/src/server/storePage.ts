import type {
  ApolloClient,
  NormalizedCacheObject,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import type { GetStaticPropsContext, GetStaticPropsResult } from 'next';
import { COMPANY_QUERY } from '~/graphql/config/company';
import { CONFIGURATION_QUERY } from '~/graphql/config/configuration';
import { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import type { RouteName } from '~/navigation/routeNames';
import { accountOf, type Values } from './accounts';
import { createServerClient } from './createServerClient';

/** What every page brings along for its shell. */
export interface PageProps {
  /** When the page was drawn: a stored one can be hours old. */
  made: number;
  values: Values;
  storeId: string;
  slug: string;
  route: { name: RouteName; params: Record<string, string> };
  state: NormalizedCacheObject;
}

interface Question {
  query: TypedDocumentNode<unknown, OperationVariables>;
  variables?: OperationVariables;
}

export const question = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: NoInfer<Variables>,
) => ({ query, variables }) as Question;

type Params = Record<string, string>;

interface Page {
  name: RouteName;
  /** What the page's blocks ask for. One that can't be had leaves its block to the browser. */
  questions: (storeId: string, params: Params) => Question[];
}

/** In seconds, until a stored page is drawn anew. */
const freshFor = 60;

async function ask(client: ApolloClient, { query, variables }: Question) {
  try {
    await client.query({ query, variables });
  } catch (error) {
    console.warn('A block of a page could not be had:', error);
  }
}

export const storePage =
  ({ name, questions }: Page) =>
  async (context: GetStaticPropsContext): Promise<GetStaticPropsResult<PageProps>> => {
    const { tenant, store: slug, ...params } = context.params as Params;
    const values = accountOf(tenant);
    if (!values) return { notFound: true };

    const client = createServerClient(values.API_URL, tenant);
    const [{ data }] = await Promise.all([
      client.query({ query: GET_ALL_STORES_QUERY }),
      client.query({ query: CONFIGURATION_QUERY, variables: { retailerFlagId: null } }),
      client.query({ query: COMPANY_QUERY }),
    ]);
    const store = data?.stores?.find((one) => one.slug === slug);
    if (!store) return { notFound: true, revalidate: freshFor };

    await Promise.all(questions(store.id, params).map((one) => ask(client, one)));
    const state = client.extract() as NormalizedCacheObject;
    return {
      props: {
        made: Date.now(),
        values,
        storeId: store.id,
        slug,
        route: { name, params },
        state: JSON.parse(JSON.stringify(state)), // without the undefined values that the framework refuses
      },
      revalidate: freshFor,
    };
  };
