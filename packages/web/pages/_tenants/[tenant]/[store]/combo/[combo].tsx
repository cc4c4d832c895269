import { COMBO_QUERY } from '~/graphql/catalogue/combo';
import { Combo } from '~/screens/Ecommerce/Combo/Combo';
import { currency } from '~/utils/currency';
import { idOf } from '../../../../../src/navigation/addressOf';
import { livePage, type Asked } from '../../../../../src/server/storePage';

export default Combo;

const questionOf = ({ store, params }: Asked) => ({
  query: COMBO_QUERY,
  variables: { comboId: params.id, storeId: store.id },
});

export const getServerSideProps = livePage({
  name: 'combo',
  params: ({ params }) => ({ id: idOf(params.combo) }),
  subject: questionOf,
  about(asked) {
    const combo = asked.client.readQuery(questionOf(asked))?.combo;
    return (
      combo && {
        title: `${combo.name} - ${asked.store.name}`,
        description: `${combo.name}, ${currency(combo.aggregatePrice)}`,
      }
    );
  },
});
