import { useState } from 'react';
import { tabStorage } from '~/platform/tabStorage';

function readStored<Value>(key: string, initial: Value): Value {
  const text = tabStorage.read(key);
  try {
    return text === null ? initial : (JSON.parse(text) as Value);
  } catch {
    return initial;
  }
}

/** State that a browser tab keeps until it is closed. On phones it lives as long as the component. */
export function useSessionStorage<Value>(key: string, initial: Value) {
  const [value, keep] = useState(() => readStored(key, initial));
  const setValue = (next: Value) => {
    if (!tabStorage.write(key, JSON.stringify(next))) console.debug(`"${key}" could not be stored`);
    keep(next);
  };
  return [value, setValue] as const;
}
