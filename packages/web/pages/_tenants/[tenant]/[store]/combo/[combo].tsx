/*
 * Serves a combo's page from data queried for the combo and store in the address, and takes its
 * title and price description from the same result.
 */
import { COMBO_QUERY } from '~/graphql/catalogue/combo';
import { Combo } from '~/screens/Ecommerce/Combo/Combo';
import { currency } from '~/utils/currency';
import { idOf } from '../../../../../src/navigation/addressOf';
import { livePage, type PageRequest } from '../../../../../src/server/storePage';

export default Combo;

/**
 * Shared by the query and `about`, so that the cache is read with the same variables.
 */
const queryOf = ({ store, params }: PageRequest) => ({
  query: COMBO_QUERY,
  variables: { comboId: params.id, storeId: store.id },
});

export const getServerSideProps = livePage({
  name: 'combo',
  params: ({ params }) => ({ id: idOf(params.combo) }),
  mainQuery: queryOf,
  about(request) {
    const combo = request.client.readQuery(queryOf(request))?.combo;
    return (
      combo && {
        title: `${combo.name} - ${request.store.name}`,
        description: `${combo.name}, ${currency(combo.aggregatePrice)}`,
      }
    );
  },
});
