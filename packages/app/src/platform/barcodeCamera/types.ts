import type { ComponentType } from 'react';

interface BarcodeCameraProps {
  /** Runs again and again for as long as a code is in sight. */
  onRead: (code: string) => void;
}

export type BarcodeCamera = ComponentType<BarcodeCameraProps>;

/** Asks the customer, unless they have already decided. Resolves to whether the camera may be used. */
export type AskPermission = () => Promise<boolean>;
