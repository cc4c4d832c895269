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
