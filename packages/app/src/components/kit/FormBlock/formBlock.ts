import { useEffect, useEffectEvent } from 'react';

/** Checks every field and shows what is wrong; answers the values, or rejects with no reason. */
export type SubmitHandle<Values> = () => Promise<Values>;

/** What a screen and a form inside it agree on: the screen has the buttons, the form its fields and their rules. */
export interface FormBlockProps<Values> {
  /** A hidden block keeps its values. */
  show: boolean;
  /** Each time that the block shows. */
  onLoaded?: () => void;
  /** Whether the screen's button may lead on; told while the block shows. */
  onNextButtonChangeEnabled?: (enabled: boolean) => void;
  onSubmit: (submit: SubmitHandle<Values>) => void;
}

type Listeners = Pick<FormBlockProps<never>, 'show' | 'onLoaded' | 'onNextButtonChangeEnabled'>;

/** Tells the screen when the block shows, and whether its values may be submitted. */
export function useFormBlock({ show, onLoaded, onNextButtonChangeEnabled }: Listeners, enabled: boolean) {
  const tellShown = useEffectEvent(() => onLoaded?.());
  useEffect(() => {
    if (show) tellShown();
  }, [show]);

  const tellEnabled = useEffectEvent((value: boolean) => onNextButtonChangeEnabled?.(value));
  useEffect(() => {
    if (show) tellEnabled(enabled);
  }, [show, enabled]);
}
