import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { clubLists } from './clubLists';
import { shopLists } from './shopLists';

/** Begins, renames and deletes a customer's lists, and tells them how it went. What wasn't done fails. */
export function useListKeeping({ isClub }: { isClub: boolean }) {
  const { showSnackbar } = useSnackBar();
  const keeping = isClub ? clubLists : shopLists;

  async function tell<Answer>(change: Promise<Answer>, success?: string) {
    try {
      const answer = await change;
      if (success) showSnackbar(translate(success), 'success');
      return answer;
    } catch (error) {
      showSnackbar(translate('errors.unexpected'), 'warning');
      keeping.fetch().catch(() => {}); // another phone may have changed them
      throw error;
    }
  }

  return {
    /** Answers the new list's id. */
    create: (name: string) =>
      tell(keeping.create(name), 'screen.shopping_lists.validation.success_to_create'),
    rename: (id: string, name: string) =>
      tell(keeping.rename({ id, name }), 'screen.shopping_lists.edited_shopping_list'),
    remove: (id: string) => tell(keeping.remove(id)),
  };
}
