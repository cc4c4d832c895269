import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { clubLists } from './clubLists';
import { shopLists } from './shopLists';

/** Creates, renames and deletes a customer's lists, and shows them the result. Throws if a change wasn't made. */
export function useListActions({ isClub }: { isClub: boolean }) {
  const { showSnackbar } = useSnackBar();
  const actions = isClub ? clubLists : shopLists;

  async function tell<Answer>(change: Promise<Answer>, success?: string) {
    try {
      const answer = await change;
      if (success) showSnackbar(translate(success), 'success');
      return answer;
    } catch (error) {
      showSnackbar(translate('errors.unexpected'), 'warning');
      actions.fetch().catch(() => {}); // another phone may have changed the lists
      throw error;
    }
  }

  return {
    /** Returns the new list's id. */
    create: (name: string) =>
      tell(actions.create(name), 'screen.shopping_lists.validation.success_to_create'),
    rename: (id: string, name: string) =>
      tell(actions.rename({ id, name }), 'screen.shopping_lists.edited_shopping_list'),
    remove: (id: string) => tell(actions.remove(id)),
  };
}
