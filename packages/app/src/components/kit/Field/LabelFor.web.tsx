import type { LabelForProps } from './LabelFor';

/** A press on the label focuses its control, and the browser's autofill reads the label. */
export const LabelFor = ({ control, children }: LabelForProps) => (
  <label htmlFor={control} style={{ display: 'flex' }}>
    {children}
  </label>
);
