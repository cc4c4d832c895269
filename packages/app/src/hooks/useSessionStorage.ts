import { useState } from 'react';
import { tabStorage } from '~/platform/tabStorage';
import { readJson } from '~/utils/readJson';

/** State that a browser tab keeps until it is closed. On phones it lives as long as the component. */
export function useSessionStorage<Value>(
  key: string,
  initial: Value,
  isOfItsKind: (value: unknown) => value is Value,
) {
  const [value, keep] = useState(() => readJson(tabStorage.read(key), isOfItsKind) ?? initial);
  const setValue = (next: Value) => {
    if (!tabStorage.write(key, JSON.stringify(next))) console.debug(`"${key}" could not be stored`);
    keep(next);
  };
  return [value, setValue] as const;
}
