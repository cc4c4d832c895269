import type { ReactNode } from 'react';

export type LabelForProps = { control: string; children: ReactNode };

/** A phone's screen reader takes the name from the control itself, so the label needs no link to it. */
export const LabelFor = ({ children }: LabelForProps) => children;
