/*
 * Lays out the combo's products with plain HTML elements, one ProductComponent for each item,
 * keyed by its id. Without data the heading stands over an empty grid.
 */
import { textOf } from '~/components/kit/Text/Text';
import { ProductComponent } from '~/components/product/Product/Product';
import { useCombo } from './ComboProvider';

/** The combo's products in the page's columns. */
export function ComboItems() {
  const { data } = useCombo();
  return (
    <section className="shelf">
      <div className="page">
        <h2>{textOf('screen.combo.products')}</h2>
      </div>
      <div className="page grid">
        {data?.comboItems.map((item) => (
          <ProductComponent key={item.id} product={item} />
        ))}
      </div>
    </section>
  );
}
