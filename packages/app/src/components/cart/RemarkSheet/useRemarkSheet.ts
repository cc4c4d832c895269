import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { useSameOpening } from '~/components/kit/BottomSheet/useSameOpening';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { remarkSchema, type RemarkValues } from './remarkSchema';

export type RemarkSheetProps = {
  isOpen: boolean;
  /** Also called when the sheet has already closed. */
  onClose: () => void;
  remark?: string | null;
  /** If it throws, the remark isn't saved: the sheet stays open with the text. */
  onSave: (remark: string) => unknown;
  focusInputOnEnter?: boolean;
  /** A translated text, not a key. */
  placeholder: string;
  /** The greatest number of characters. */
  longest?: number;
  /** Shows an unsaved text again when the sheet reopens. */
  keepsDraft?: boolean;
};

export function useRemarkSheet({ isOpen, onClose, remark, onSave, keepsDraft }: RemarkSheetProps) {
  const { control, reset, handleSubmit } = useForm<RemarkValues>({
    resolver: valibotResolver(remarkSchema),
    defaultValues: { value: remark ?? '' },
  });

  const start = useEffectEvent(() => {
    if (!keepsDraft) reset({ value: remark ?? '' });
  });
  useEffect(() => {
    if (isOpen) start();
  }, [isOpen]);

  const watchOpening = useSameOpening(isOpen);
  const [save, isSaving] = useOneAtATime(
    handleSubmit(async ({ value }) => {
      const isSame = watchOpening();
      try {
        await onSave(value ?? '');
        if (isSame()) onClose();
      } catch (error) {
        console.warn('error on save remark', error);
      }
    }),
  );

  return {
    title: remark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark',
    control,
    isSaving,
    save: () => void save(),
  };
}
