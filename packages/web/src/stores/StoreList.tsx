import Link from 'next/link';
import Router from 'next/router';
import { placeOf } from '~/components/store/StoreItem/places';
import type { Store } from '~/graphql/stores/storeFragment';
import { samePageAt, storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

const places = [0, 1, 2];

type StoreListProps = {
  /** Undefined while they load; the list then shows three placeholders. */
  stores?: readonly Store[] | null;
  onChosen?: () => void;
};

/** Links to the stores. On a store's page, each link leads to the same page of the other store. */
export function StoreList({ stores, onChosen }: StoreListProps) {
  const { slug: current } = usePage();
  const addressOf = (slug: string | null) =>
    current ? samePageAt(slug, Router.asPath, current) : storePath(slug);
  return (
    <ul className="stores">
      {stores
        ? stores.map((store) => (
            <li key={store.id}>
              <Link
                href={addressOf(store.slug)}
                prefetch={false}
                onClick={(event) => {
                  if (store.slug === current) event.preventDefault(); // the page is already open
                  onChosen?.();
                }}
              >
                <b>{store.name}</b>
                {placeOf(store).address}
              </Link>
            </li>
          ))
        : places.map((place) => (
            <li key={place} aria-hidden>
              <span className="shimmer" style={{ height: 66 }} />
            </li>
          ))}
    </ul>
  );
}
