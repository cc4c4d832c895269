/*
 * Builds the web page's version of the block from plain HTML elements, with the picture and its
 * overlay in one box and the name, prices, note and description in another. Its props are typed by
 * the app's `Showcase`, so callers can use either in the same way. That import is for types only
 * and loads none of the app's code.
 */
import { Collapse } from '~/components/kit/Collapse/Collapse';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';
import { Separator } from '~/components/kit/Separator/Separator';
import { textOf } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { pageValue } from '~/theme/pageValue';
import { ProductImage } from '../ProductImage/ProductImage';
import type * as app from './Showcase';

/** The white block is as wide as the window. On a wide page, name and prices are beside the picture. */
export const Showcase: typeof app.Showcase = ({
  imageUrl,
  name,
  overlay,
  children,
  description,
  ...texts
}) => {
  // The company may be missing and its tag may be empty; `||` turns both cases into the common
  // note.
  const retailersNote = useApp().company?.productObservationTag;
  return (
    <section className="showcase">
      <div className="page">
        <div className="picture">
          <ProductImage imageUrl={imageUrl} size={pageValue('--picture-size', 250)} missingSize={90} />
          {overlay}
        </div>
        <div className="facts">
          <h1>{name}</h1>
          {children}
          <p className="note">{retailersNote || textOf(texts.commonNote)}</p>
          {description ? (
            <>
              <Separator />
              <Collapse title={texts.descriptionTitle} testID={texts.descriptionTestID} contentLocation="top">
                <RenderHtml>{description}</RenderHtml>
              </Collapse>
            </>
          ) : null}
        </div>
      </div>
    </section>
  );
};
