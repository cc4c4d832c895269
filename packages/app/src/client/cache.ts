import { defaultDataIdFromObject, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onForegroundChange } from '../platform/appState';
import { storage } from '../platform/storage';
import { readSnapshot, snapshots } from './savedState';
import { cacheTypePolicies } from './typePolicies';

const saveInterval = 1000;

class WatchedCache extends InMemoryCache {
  onChange = () => {};

  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    this.onChange();
  }
}

/**
 * A cache with the app's rules. It begins with what the last run saved under `name`, and saves its changes; one
 * without a name, such as a web server's, is never saved. Two caches on one device need two names.
 */
export function initCache(initial: NormalizedCacheObject = {}, name: string | null = 'cache'): InMemoryCache {
  const cache = new WatchedCache({
    typePolicies: cacheTypePolicies,
    // A typed card stays inside its local field, which isn't saved: as a record of its own it would be.
    dataIdFromObject: (object, context) =>
      'securityCode' in object ? undefined : defaultDataIdFromObject(object, context),
  });
  if (!name) return cache.restore(initial);
  cache.restore({ ...initial, ...readSnapshot(storage.read(name)) });
  saveChanges(cache, name);
  return cache;
}

function saveChanges(cache: WatchedCache, name: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function save() {
    clearTimeout(timer);
    timer = undefined;
    for (const text of snapshots(cache.extract())) if (storage.write(name, text)) return;
  }
  cache.onChange = () => {
    timer ??= setTimeout(save, saveInterval);
  };
  onForegroundChange((inForeground) => {
    if (!inForeground && timer) save();
  });
}
