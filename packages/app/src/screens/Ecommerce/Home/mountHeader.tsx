import type { ComponentType } from 'react';
import { Container } from '~/components/kit/Container/Container';
import { Logo } from '~/components/frame/Logo/Logo';
import { useTheme } from '~/theme/ThemeContext';
import { headerBlocks } from './blocks';
import { HomeSearchBar } from './components/HomeSearchBar';
import { LocationIndicator } from './components/LocationIndicator';

/** Stays at the top while the page scrolls. */
const Location = () => (
  <Container colorScheme={useTheme().components.header.colorScheme}>
    <LocationIndicator />
    <HomeSearchBar />
  </Container>
);

/** What stands above the products, in its order. */
export const mountHeader = (): { component: ComponentType }[] => [
  { component: Logo },
  { component: Location },
  ...headerBlocks,
];
