import { BlockBoundary } from '~/components/home/BlockBoundary';
import { blocks } from '~/screens/Ecommerce/Home/blocks';
import { HomeProvider } from '~/screens/Ecommerce/Home/HomeProvider';
import { refreshBlocks } from '~/screens/Ecommerce/Home/refreshBlocks';
import { useConsumer } from '~/contexts/session/ConsumerProvider';

/** The page's heading, for screen readers only. */
const StoreName = () => <h1 className="visually-hidden">{useConsumer().favoriteStore?.name}</h1>;

/** The blocks of the app's home, below the storefront's header. */
export const HomePage = () => (
  <HomeProvider refresh={refreshBlocks}>
    <StoreName />
    {blocks.map(({ component: Block }, index) => (
      <BlockBoundary key={index}>
        <Block />
      </BlockBoundary>
    ))}
  </HomeProvider>
);
