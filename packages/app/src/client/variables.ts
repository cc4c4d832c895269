import { makeVar, type ReactiveVar } from '@apollo/client';
import { storage } from '~/platform/storage';

/** A reactive variable that the device stores under `key`. An empty value removes the entry. */
export function makeVarPersisted<T>(key: string, defaultValue: T): ReactiveVar<T> {
  const variable = makeVar(readStored(key, defaultValue));
  const save = (value: T) => {
    if (value) storage.write(key, JSON.stringify(value));
    else storage.remove(key);
    variable.onNextChange(save); // a listener is removed after one change
  };
  save(variable());
  return variable;
}

function readStored<T>(key: string, defaultValue: T): T {
  const text = storage.read(key);
  if (!text) return defaultValue;
  try {
    const stored: unknown = JSON.parse(text);
    // An earlier version of the app may have stored something else under this key. Variables without a default hold an
    // id, a text.
    const isOfItsKind = stored !== null && typeof stored === typeof (defaultValue ?? '');
    return isOfItsKind ? (stored as T) : defaultValue;
  } catch {
    return defaultValue;
  }
}

/** `_id` of the chosen club unit. */
export const selectedUnitIdReactiveVar = makeVarPersisted<string | null>('selectedUnitId', null);
/** `id` of the chosen e-commerce store. */
export const selectedStoreIdReactiveVar = makeVarPersisted<string | null>('selectedStoreId', null);
/** Whether the cart may be changed. */
export const enableSalesReactiveVar = makeVarPersisted('enableSales', true);
export const selectedFlagIdReactiveVar = makeVarPersisted<string | null>('selectedFlagId', null);
/** The club unit last chosen under each retailer flag. */
export const storeByFlagReactiveVar = makeVarPersisted<Partial<Record<string, string>>>('storeByFlag', {});
