import type { ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';

/** A browser has its own way to load a page again; only the scroll view stays, which comes as a child. */
export const RefreshControl = ({ children }: RefreshControlProps & { children?: ReactNode }) => children;
