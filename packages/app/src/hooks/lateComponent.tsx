import { useEffect, useState, type ComponentType } from 'react';
import { loadCode } from '~/utils/loadCode';

/**
 * A component whose code is loaded when it is first shown, and loaded again after a failure. `Waiting` shows meanwhile.
 */
export function lateComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting?: ComponentType,
) {
  let loaded: ComponentType<Props> | undefined;

  return function LateComponent(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded);

    useEffect(
      () => (loaded ? undefined : loadCode(load, (component) => setLoaded(() => (loaded = component)))),
      [],
    );

    if (Loaded) return <Loaded {...props} />;
    return Waiting ? <Waiting /> : null;
  };
}
