import { BlockBoundary } from '~/components/home/BlockBoundary';
import { Banners } from '~/screens/Ecommerce/Home/components/Banners';
import { ExpandedBanners } from '~/screens/Ecommerce/Home/components/ExpandedBanners';
import { Footer as Notes } from '~/screens/Ecommerce/Home/components/Footer';
import { ProductCarousels } from '~/screens/Ecommerce/Home/components/ProductCarousels';
import { HomeProvider } from '~/screens/Ecommerce/Home/HomeProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { RoundedDepartmentsList } from '~/components/product/RoundedDepartmentsList/RoundedDepartmentsList';

/** The banners say it to those who see them. */
const StoreName = () => <h1 className="unseen">{useConsumer().favoriteStore?.name}</h1>;

/** The blocks of the app's home, below the storefront's header. */
export const HomePage = () => (
  <HomeProvider>
    <StoreName />
    {[ExpandedBanners, RoundedDepartmentsList, ProductCarousels, Banners, Notes].map((Block, index) => (
      <BlockBoundary key={index}>
        <Block />
      </BlockBoundary>
    ))}
  </HomeProvider>
);
