import { makeVar, type ReactiveVar } from '@apollo/client';
import { storage } from '~/platform/storage';
import { isFlag, isRecordOf, isText, readJson } from '~/utils/readJson';

/** A reactive variable that the device stores under `key`. An empty value removes the entry. */
export function makeVarPersisted<T>(
  key: string,
  defaultValue: T,
  isOfItsKind: (value: unknown) => value is T,
): ReactiveVar<T> {
  const variable = makeVar(readJson(storage.read(key), isOfItsKind) ?? defaultValue);
  const save = (value: T) => {
    if (value) storage.write(key, JSON.stringify(value));
    else storage.remove(key);
    variable.onNextChange(save); // a listener is removed after one change
  };
  save(variable());
  return variable;
}

const makeIdPersisted = (key: string) => makeVarPersisted<string | null>(key, null, isText);

/** `_id` of the chosen club unit. */
export const selectedUnitIdReactiveVar = makeIdPersisted('selectedUnitId');
/** `id` of the chosen e-commerce store. */
export const selectedStoreIdReactiveVar = makeIdPersisted('selectedStoreId');
/** Whether the cart may be changed. */
export const enableSalesReactiveVar = makeVarPersisted('enableSales', true, isFlag);
export const selectedFlagIdReactiveVar = makeIdPersisted('selectedFlagId');
/** The club unit last chosen under each retailer flag. */
export const storeByFlagReactiveVar = makeVarPersisted<Partial<Record<string, string>>>(
  'storeByFlag',
  {},
  isRecordOf(isText),
);
