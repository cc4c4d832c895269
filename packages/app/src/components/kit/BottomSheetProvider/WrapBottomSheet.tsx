import { Portal } from '@gorhom/portal';
import type { PropsWithChildren } from 'react';

/** Draws its children above every screen, where the navigator places the host. */
export const WrapBottomSheet = ({ children }: PropsWithChildren) => (
  <Portal hostName="BottomSheetHost">{children}</Portal>
);
