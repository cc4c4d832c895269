import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';

interface HomeValue {
  /** Asks for all that the home shows of the store again. */
  refresh: () => Promise<unknown>;
}

function useHomeValue({ refresh }: HomeValue) {
  const [storeHasBanners, setStoreHasBanners] = useState(true);
  return useMemo(
    () => ({
      refresh,
      /** The header's banners show, or are on their way: they carry the header's colour down into the page. */
      storeHasBanners,
      setStoreHasBanners,
    }),
    [refresh, storeHasBanners],
  );
}

const HomeContext = createContext({} as ReturnType<typeof useHomeValue>);

export const HomeProvider = ({ children, ...value }: PropsWithChildren<HomeValue>) => (
  <HomeContext value={useHomeValue(value)}>{children}</HomeContext>
);

export const useHome = () => useContext(HomeContext);
