import type { ComponentType } from 'react';

export interface BarcodeCameraProps {
  /** Runs for each code that is seen, and again for as long as it is in sight. */
  onRead: (code: string) => void;
}

export type BarcodeCamera = ComponentType<BarcodeCameraProps>;

/** Asks the customer, unless they have decided already. */
export type AskPermission = () => Promise<boolean>;
