import type { ReactNode } from 'react';
import { TryAgain } from '../NegativeScreen/TryAgain';

interface WhenLoadedProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRefetch: () => unknown;
  /** Shown while the data is on its way. */
  placeholder: ReactNode;
  children?: ReactNode;
}

/** Shows its children once their data has come. If it couldn't be loaded, a button loads it again. */
export function WhenLoaded({ isLoading, hasFailed, onRefetch, placeholder, children }: WhenLoadedProps) {
  if (isLoading) return placeholder;
  if (hasFailed) return <TryAgain onPress={() => void onRefetch()} />;
  return children;
}
