import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';

interface HomeValue {
  /** Loads all blocks of the home again. */
  refresh: () => Promise<unknown>;
}

function useHomeValue({ refresh }: HomeValue) {
  const [storeHasBanners, setStoreHasBanners] = useState(true);
  return useMemo(
    () => ({
      refresh,
      /**
       * Whether the header has banners, or is still loading them. The header's colour then fades out behind the
       * banners, and otherwise behind the departments.
       */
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
