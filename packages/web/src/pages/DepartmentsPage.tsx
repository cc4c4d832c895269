/*
 * Lists the store's departments with their subdepartments, each as a link to its page in the same
 * store. The store's slug comes from the page and the departments from a query; `storePath` joins
 * the two into addresses.
 */
import Link from 'next/link';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { textOf } from '~/components/kit/Text/Text';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useDepartmentsWithSubdepartmentsQuery } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

export function DepartmentsPage() {
  const { slug: store } = usePage();
  // With this policy departments from the cache show at once, while the server is still asked for
  // newer ones.
  const block = useStoreBlock(useDepartmentsWithSubdepartmentsQuery, 'cache-and-network');
  // When there is something to try again, the button takes the place of the whole page, title
  // included.
  if (block.tryAgain) return <TryAgain onPress={block.tryAgain} />;
  const pageOf = (department: { slug?: string | null }) => storePath(store, `/${department.slug}`);
  // Until the store is there, only the title shows. The links turn off prefetching, because
  // otherwise each one that comes into view could load its page ahead.
  return (
    <div className="page">
      <h1 className="title">{textOf('screen.department.title')}</h1>
      <div className="all-departments">
        {block.store?.departments?.map((department) => (
          <section key={department.id}>
            <h2>
              <Link href={pageOf(department)} prefetch={false}>
                <ProductImage imageUrl={department.avatarImage} size={48} missingSize={30} />
                {department.name}
              </Link>
            </h2>
            <ul>
              {department.children?.map((part) => (
                <li key={part.id}>
                  <Link href={pageOf(part)} prefetch={false}>
                    {part.name}
                  </Link>
                </li>
              ))}
            </ul>
          </section>
        ))}
      </div>
    </div>
  );
}
