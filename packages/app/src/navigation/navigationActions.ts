import { cacheHelper } from '~/client/cacheHelper';
import { SCREEN_OPEN, ScreenOpenTypes } from '~/client/localState';
import { CommonActions, getActionFromState, getStateFromPath } from './library';

/** Returns to a route that is already open, and opens it otherwise. */
export const openRoute = (name: string, params: object = {}, options?: { merge?: boolean }) =>
  CommonActions.navigate(name, params, { ...options, pop: true });

/** Does the same for a path: "/auth?redirecting=true" opens "auth" with { redirecting: "true" }. */
export function openPath(path: string) {
  const state = path.startsWith('/') ? getStateFromPath(path) : undefined;
  const action = state && getActionFromState(state);
  if (action?.type !== 'NAVIGATE') throw new Error(`No route has the path "${path}"; a path starts with "/"`);
  return { ...action, payload: { ...action.payload, pop: true } };
}

/** Whether the club was open last, not the shop. */
export const wasClubOpenLast = () =>
  cacheHelper.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.InPlace;

export const openHomeTab = () =>
  openRoute('tab_menu', { screen: wasClubOpenLast() ? 'tab_club_home' : 'tab_home' });
