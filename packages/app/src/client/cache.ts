import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onForegroundChange } from '~/platform/appState';
import { storage } from '~/platform/storage';
import { possibleTypes } from './possibleTypes';
import { readSnapshot, sizeLimit, snapshots } from './savedState';
import { cacheTypePolicies, keyOf } from './typePolicies';

const saveInterval = 1000;

class WatchedCache extends InMemoryCache {
  onChange = () => {};

  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    this.onChange();
  }
}

/**
 * A cache with the app's rules. It starts with what the last run saved under `name`, and saves its changes there.
 * Without a name it is never saved, as on a web server. Two caches on one device need two names.
 */
export function initCache(initial: NormalizedCacheObject = {}, name: string | null = 'cache'): InMemoryCache {
  const cache = new WatchedCache({
    possibleTypes,
    typePolicies: cacheTypePolicies,
    dataIdFromObject: keyOf,
  });
  if (!name) return cache.restore(initial);
  const saved = storage.read(name);
  cache.restore({ ...initial, ...readSnapshot(saved) });
  saveChanges(cache, name, saved);
  return cache;
}

function saveChanges(cache: WatchedCache, name: string, saved: string | null) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let choice = 0;

  function save() {
    clearTimeout(timer);
    timer = undefined;
    const records = cache.extract();
    const smallest = snapshots.length - 1;
    // A snapshot that was too large once is not tried again: large ones take the longest to write out.
    for (; choice <= smallest; choice++) {
      const text = snapshots[choice](records);
      if (text === saved) return;
      if (text.length > sizeLimit && choice < smallest) continue;
      if (storage.write(name, text)) {
        saved = text;
        return;
      }
    }
    choice = smallest;
  }

  cache.onChange = () => {
    timer ??= setTimeout(save, saveInterval);
  };
  onForegroundChange((inForeground) => {
    if (!inForeground && timer) save();
  });
}
