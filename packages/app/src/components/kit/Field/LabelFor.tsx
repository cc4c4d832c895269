import type { ReactNode } from 'react';

export type LabelForProps = { control: string; children: ReactNode };

/** On a phone a label is only seen: the control itself says its name. */
export const LabelFor = ({ children }: LabelForProps) => children;
