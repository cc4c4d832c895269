import { useState } from 'react';

/** Which one of a screen's sheets is open. */
export function useOpenSheet<Name extends string>(initial?: Name) {
  const [openSheet, setOpenSheet] = useState(initial);
  return {
    openSheet,
    open: setOpenSheet as (name: Name) => void,
    /** A sheet reports only after its animation that it has closed; by then another one may be open. */
    close: (name: Name) => setOpenSheet((current) => (current === name ? undefined : current)),
  };
}
