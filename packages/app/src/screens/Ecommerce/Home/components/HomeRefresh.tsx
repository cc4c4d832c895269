import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { client } from '../../../../client/client';
import { DEPARTMENTS_CAROUSEL_QUERY } from '../../../../graphql/catalogue/departmentsCarousel';
import { ECOMMERCE_BANNERS_QUERY } from '../../../../graphql/catalogue/ecommerceBanners';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '../../../../graphql/catalogue/ecommerceProductCarousels';
import { NOTES_FOOTER_QUERY } from '../../../../graphql/catalogue/notesFooter';
import { RefreshControl } from '../../../../platform/refreshControl';
import { useColorScheme } from '../../../../theme/colorScheme';
import { useTheme } from '../../../../theme/ThemeContext';

const blocks = [
  DEPARTMENTS_CAROUSEL_QUERY,
  ECOMMERCE_BANNERS_QUERY,
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  NOTES_FOOTER_QUERY,
];

const ignore = () => {}; // each block tells of its own failure

/** Whoever pulls the page down asks for all of its blocks again. The scroll view gives the other props. */
export function HomeRefresh(props: Partial<RefreshControlProps>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const { colors, components } = useTheme();
  const { composeClientColors } = useColorScheme();

  async function refresh() {
    setRefreshing(true);
    await client.refetchQueries({ include: blocks }).catch(ignore);
    setRefreshing(false);
  }
  return (
    <RefreshControl
      {...props}
      refreshing={isRefreshing}
      onRefresh={refresh}
      // an iPhone shows it on the header's ground, an Android phone on a white disc
      tintColor={composeClientColors(components.header)?.color}
      colors={[colors.client.primary.backgroundColor]}
    />
  );
}
