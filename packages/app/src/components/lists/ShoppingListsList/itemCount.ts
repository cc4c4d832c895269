import { translate } from '~/i18n/translate';
import { masks } from '~/utils/masks';

/** "Itens: 9" */
export const itemCount = (items: number) =>
  `${masks.capitalize(translate('screen.shopping_lists.items'))}: ${items}`;
