import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { client } from '~/client/client';
import { TOKEN_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { ME_QUERY } from '~/graphql/consumer/me';
import { READ_ECOMMERCE_STORE_BY_ID_QUERY, READ_UNIT_BY_ID_QUERY } from '../selection/selection';

const shown = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) => client.readQuery<Data>({ query, variables, optimistic: true });

/** Who is here and what they chose, at this moment: also for what stands above the session's provider. */
export const readSession = () => ({
  isLoggedIn: Boolean(shown(TOKEN_QUERY)?.token),
  consumer: shown(ME_QUERY)?.me,
  favoriteStore: shown(READ_ECOMMERCE_STORE_BY_ID_QUERY, { storeId: selectedStoreIdReactiveVar() ?? '' })
    ?.readEcommerceStoreById,
  favoriteUnit: shown(READ_UNIT_BY_ID_QUERY, { unitId: selectedUnitIdReactiveVar() ?? '' })?.readUnitById,
});

export type Session = ReturnType<typeof readSession>;
