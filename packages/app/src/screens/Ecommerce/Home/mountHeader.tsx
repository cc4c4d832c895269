import type { ComponentType } from 'react';
import { Container } from '~/components/kit/Container/Container';
import { Logo } from '~/components/frame/Logo/Logo';
import { useTheme } from '~/theme/ThemeContext';
import { headerBlocks } from './blocks';
import { HomeSearchBar } from './components/HomeSearchBar';
import { LocationIndicator } from './components/LocationIndicator';

/** Sticks to the top while the page scrolls. */
const Location = () => (
  <Container colorScheme={useTheme().components.header.colorScheme}>
    <LocationIndicator />
    <HomeSearchBar />
  </Container>
);

/** The parts above the products, from top to bottom. */
export const mountHeader = (): { component: ComponentType }[] => [
  { component: Logo },
  { component: Location },
  ...headerBlocks,
];
