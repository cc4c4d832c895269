/*
 * Links the logo of the customer's favorite store to the shop's start page, with a placeholder
 * image where the store has no logo or it can't be loaded.
 */
import Link from 'next/link';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePage } from '../shell/PageContext';
import { Logo } from './Logo';

export function HeaderLogo() {
  const { slug } = usePage();
  const { favoriteStore: store } = useConsumer();
  return (
    <Link href={`/${slug}`} className="logo" aria-label={store?.name} prefetch={false}>
      <Logo uri={store?.logo} fallback={<ImageNotFound size={24} />} />
    </Link>
  );
}
