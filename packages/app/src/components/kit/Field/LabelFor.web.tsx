import type { LabelForProps } from './LabelFor';

/** A press on a label goes to its control, and the browser knows what to fill in. */
export const LabelFor = ({ control, children }: LabelForProps) => (
  <label htmlFor={control} style={{ display: 'flex' }}>
    {children}
  </label>
);
