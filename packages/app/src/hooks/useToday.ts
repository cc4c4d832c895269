import { isToday } from 'date-fns/isToday';
import { useSyncExternalStore } from 'react';
import { onForegroundChange } from '~/platform/appState';

let today = new Date();

/** React expects the same object for as long as nothing has changed. */
function currentDay() {
  if (!isToday(today)) today = new Date();
  return today;
}

/** Today's date. An app that was left open renders anew when the customer returns on another day. */
export const useToday = () => useSyncExternalStore(onForegroundChange, currentDay, currentDay);
