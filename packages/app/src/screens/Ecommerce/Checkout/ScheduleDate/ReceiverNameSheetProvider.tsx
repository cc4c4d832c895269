import { valibotResolver } from '@hookform/resolvers/valibot';
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useScheduleDate } from './ScheduleDateProvider';

/** Spaces alone are no name. Any other text is kept as typed. */
const receiverNameSchema = v.object({
  receiverName: v.pipe(
    v.string(),
    v.regex(/\S/, 'errors.no_white_space'),
    v.maxLength(50, 'errors.max_characters'),
  ),
});

function useReceiverNameSheetValue() {
  const { receiverName, setReceiverName } = useScheduleDate();
  const [showReceiverNameSheet, setShown] = useState(false);
  const {
    control,
    handleSubmit,
    formState: { isDirty },
    setValue,
  } = useForm({
    resolver: valibotResolver(receiverNameSchema),
    mode: 'all',
    defaultValues: { receiverName },
  });
  return {
    control,
    showReceiverNameSheet,
    onOpenReceiverNameSheet() {
      // the customer's name may have been loaded after the form, but it doesn't replace a typed one
      if (!isDirty) setValue('receiverName', receiverName);
      setShown(true);
    },
    onCloseReceiverNameSheet: () => setShown(false),
    onSaveReceiverName: handleSubmit((values) => {
      setReceiverName(values.receiverName);
      setShown(false);
    }),
  };
}

const ReceiverNameSheetContext = createContext({} as ReturnType<typeof useReceiverNameSheetValue>);

/** Empty outside the schedule step. */
export const useReceiverNameSheet = () => useContext(ReceiverNameSheetContext);

export const ReceiverNameSheetProvider = ({ children }: PropsWithChildren) => (
  <ReceiverNameSheetContext value={useReceiverNameSheetValue()}>{children}</ReceiverNameSheetContext>
);
