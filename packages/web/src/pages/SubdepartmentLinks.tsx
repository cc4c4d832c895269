/*
 * Renders a strip of links to a department and its subdepartments. The search state supplies the
 * departments and the open ids, and the link with the open id is marked and scrolled into view.
 */
import Link from 'next/link';
import { useEffect, useRef } from 'react';
import { showSlide } from '~/components/kit/Carousel/showSlide';
import { StripArrows } from '~/components/kit/Carousel/StripArrows.site';
import { textOf } from '~/components/kit/Text/Text';
import { useSearch } from '~/screens/Ecommerce/Search/SearchProvider';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

export function SubdepartmentLinks() {
  const { slug } = usePage();
  const { hasTabs, categories, categoryId, subdepartmentId, searchParams } = useSearch();
  const strip = useRef<HTMLDivElement>(null);
  const department = categories.find(({ id }) => id === categoryId);
  // Looks for the mark only after rendering, when the links exist. Other ids move the mark to
  // another link, so they run it again.
  useEffect(() => {
    const open = strip.current?.querySelector<HTMLElement>('[aria-current]');
    if (open) showSlide(strip.current!, open, 'instant');
  }, [subdepartmentId, categoryId]);
  // Has to stay below the hooks, which React needs in the same order at each rendering.
  if (!hasTabs || !department?.children?.length) return null;
  const { sortBy } = searchParams;
  const order = sortBy && sortBy !== 'RELEVANCE' ? `?sortBy=${sortBy}` : '';
  // Keeps the department's id, so this link is the marked one while no subdepartment is open.
  const all = { ...department, name: textOf('component.category_selector.default_all') };
  return (
    <nav className="strip subdepartments" aria-label={department.name}>
      <div ref={strip}>
        {[all, ...department.children].map((part) => (
          <Link
            key={part.id}
            href={storePath(slug, `/${part.slug}${order}`)}
            aria-current={part.id === (subdepartmentId ?? categoryId) ? 'page' : undefined}
            prefetch={false}
          >
            {part.name}
          </Link>
        ))}
      </div>
      <StripArrows strip={strip} />
    </nav>
  );
}
