import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { clubLists } from './clubLists';
import { shopLists } from './shopLists';
import type { ListSummary } from './types';

interface OwnLists {
  isClub: boolean;
  /** As they are shown. */
  lists: readonly ListSummary[];
  /** Answers what the gateway holds. */
  fetchLists: () => Promise<readonly ListSummary[]>;
}

/** Begins, renames and deletes a customer's lists, and tells them how it went. What wasn't done fails. */
export function useListKeeping({ isClub, lists, fetchLists }: OwnLists) {
  const { showSnackbar } = useSnackBar();
  const keeping = isClub ? clubLists : shopLists;

  /** After a failure the lists are fetched again. They may show that only the answer got lost. */
  async function change(
    run: () => Promise<unknown>,
    isDone: (latest: readonly ListSummary[]) => boolean,
    success?: string,
  ) {
    try {
      await run();
    } catch (error) {
      const latest = await fetchLists().catch(() => undefined);
      if (!latest || !isDone(latest)) {
        showSnackbar(translate('errors.unexpected'), 'warning');
        throw error;
      }
    }
    if (success) showSnackbar(translate(success), 'success');
  }

  return {
    /** Answers the new list's id. */
    async create(name: string): Promise<string> {
      const isNew = ({ id, name: its }: ListSummary) => its === name && !lists.some((list) => list.id === id);
      let created: string | undefined;
      await change(
        async () => (created = await keeping.create(name)),
        (latest) => Boolean((created = latest.find(isNew)?.id)),
        'screen.shopping_lists.validation.success_to_create',
      );
      return created!;
    },

    rename: (id: string, name: string) =>
      change(
        () => keeping.rename({ id, name }),
        (latest) => latest.some((list) => list.id === id && list.name === name),
        'screen.shopping_lists.edited_shopping_list',
      ),

    remove: (id: string) =>
      change(
        () => keeping.remove(id),
        (latest) => !latest.some((list) => list.id === id),
      ),
  };
}
