import { defaultDataIdFromObject, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onForegroundChange } from '~/platform/appState';
import { storage } from '~/platform/storage';
import { possibleTypes } from './possibleTypes';
import { readSnapshot, sizeLimit, snapshots } from './savedState';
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
    possibleTypes,
    typePolicies: cacheTypePolicies,
    // A typed card stays inside its local field, which isn't saved: as a record of its own it would be.
    dataIdFromObject: (object, context) =>
      'securityCode' in object ? undefined : defaultDataIdFromObject(object, context),
  });
  if (!name) return cache.restore(initial);
  const saved = storage.read(name);
  cache.restore({ ...initial, ...readSnapshot(saved) });
  saveChanges(cache, name, saved);
  return cache;
}

function saveChanges(cache: WatchedCache, name: string, saved: string | null) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let size = 0;

  function save() {
    clearTimeout(timer);
    timer = undefined;
    const records = cache.extract();
    const least = snapshots.length - 1;
    // A snapshot that was too large once stays too large: writing it out each time would cost the most.
    for (; size <= least; size++) {
      const text = snapshots[size](records);
      if (text === saved) return;
      if (text.length > sizeLimit && size < least) continue;
      if (storage.write(name, text)) {
        saved = text;
        return;
      }
    }
    size = least;
  }

  cache.onChange = () => {
    timer ??= setTimeout(save, saveInterval);
  };
  onForegroundChange((inForeground) => {
    if (!inForeground && timer) save();
  });
}
