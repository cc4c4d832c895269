import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { onForegroundChange } from '../platform/appState';
import { storage } from '../platform/storage';
import { readSnapshot, snapshots } from './savedState';
import { cacheTypePolicies } from './typePolicies';

const saveInterval = 1000;

/** In characters: what is larger is saved without the lists that are quickly fetched again. */
const sizeLimit = 1_000_000;

class WatchedCache extends InMemoryCache {
  onChange = () => {};

  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    this.onChange();
  }
}

/**
 * A cache with the app's rules. It begins with what the last run saved under `name` and saves its changes; one
 * without a name, such as a web server's, is never saved. Two caches on one device need two names.
 */
export function initCache(initial: NormalizedCacheObject = {}, name: string | null = 'cache'): InMemoryCache {
  const cache = new WatchedCache({ typePolicies: cacheTypePolicies });
  cache.restore(initial);
  if (name) keepSaved(cache, name);
  return cache;
}

function keepSaved(cache: WatchedCache, name: string) {
  cache.restore({ ...cache.extract(), ...readSnapshot(storage.read(name)) });

  let timer: ReturnType<typeof setTimeout> | undefined;
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    const texts = [...snapshots(cache.extract())];
    texts.find(
      (text, i) => (text.length <= sizeLimit || i === texts.length - 1) && storage.write(name, text),
    );
  };
  cache.onChange = () => {
    timer ??= setTimeout(save, saveInterval);
  };
  onForegroundChange((inForeground) => {
    if (!inForeground && timer) save();
  });
}
