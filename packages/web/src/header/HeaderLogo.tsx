import Link from 'next/link';
import { useState } from 'react';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePage } from '../shell/PageContext';

export function HeaderLogo() {
  const { slug } = usePage();
  const { favoriteStore: store } = useConsumer();
  const [broken, setBroken] = useState<string>();
  const logo = store?.logo;
  return (
    <Link href={`/${slug}`} className="logo" aria-label={store?.name} prefetch={false}>
      {logo && logo !== broken ? (
        <img src={logo} alt="" onError={() => setBroken(logo)} />
      ) : (
        <ImageNotFound size={24} />
      )}
    </Link>
  );
}
