import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';

function useHomeValue() {
  const [storeHasBanners, setStoreHasBanners] = useState(true);
  return useMemo(
    () => ({
      /** The header's banners show, or are on their way: they carry the header's colour down into the page. */
      storeHasBanners,
      setStoreHasBanners,
    }),
    [storeHasBanners],
  );
}

const HomeContext = createContext({} as ReturnType<typeof useHomeValue>);

export const HomeProvider = ({ children }: PropsWithChildren) => (
  <HomeContext value={useHomeValue()}>{children}</HomeContext>
);

export const useHome = () => useContext(HomeContext);
