/*
 * Renders the notice for an address that has nothing to show, with a single link to lead the
 * customer on. The page context decides the rest: the slug sets the link's target and whether a
 * logo bar is added, and the route's name picks the heading.
 */
import Link from 'next/link';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';
import { LogoBar } from './LogoBar';

export function NotFoundPage() {
  const { slug, route } = usePage();
  const isProduct = route.name === 'product_details';
  return (
    <>
      {slug ? null : <LogoBar />}
      <div className="notice">
        <AwesomeIcon icon="magnifying-glass" size="8xl" color="gray.400" />
        <h1>{textOf(isProduct ? 'screen.product_details.not_sold' : 'component.web.missing_page.title')}</h1>
        <p>{textOf('component.web.missing_page.subtitle')}</p>
        <Link href={storePath(slug)} className="button" prefetch={false}>
          {textOf('component.web.missing_page.home')}
        </Link>
      </div>
    </>
  );
}
