// The hooks that act on a screen and its navigation, for screens. Modules below the screens import each its own.
export { useGoBack } from '../components/BackButton/useGoBack';
export { useRedirectToLogin } from '../components/LoginGuards/useRedirectToLogin';
export { useSnackBar } from '../components/SnackBar/useSnackBar';
export { useRedirectToStore } from '../contexts/selection/useRedirectToStore';
export { useAppReview } from './useAppReview';
export { useAvailableHeight } from './useAvailableHeight';
export { useBreakpointValue } from './useBreakpointValue';
export { useOnFocus } from './useOnFocus';
