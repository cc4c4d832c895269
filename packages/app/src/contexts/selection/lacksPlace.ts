import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';

/** Whether a tab is a home whose store or unit isn't chosen yet. */
export const lacksPlace = (tab: string) =>
  (tab === 'tab_home' && !selectedStoreIdReactiveVar()) ||
  (tab === 'tab_club_home' && !selectedUnitIdReactiveVar());
