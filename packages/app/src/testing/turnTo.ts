import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

/** The phone tells the app that it goes to the background, or comes back. */
export const turnTo = (state: AppStateStatus) =>
  act(async () => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(state)));
