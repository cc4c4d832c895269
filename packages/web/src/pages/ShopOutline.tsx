import { Fragment } from 'react';
import { LogoBar } from './LogoBar';

const greyBoxes = (count: number) => Array.from({ length: count }, (_, index) => <i key={index} />);
const cards = [0, 1, 2, 3, 4, 5];

/** Fills the page behind the choice of a store: the retailer's logo, and grey boxes in place of banners and products. */
export function ShopOutline() {
  return (
    <div className="outline" aria-hidden>
      <LogoBar />
      <div className="page">
        <div className="banners">{greyBoxes(2)}</div>
        <div className="circles">{greyBoxes(12)}</div>
        {[0, 1].map((row) => (
          <Fragment key={row}>
            <i className="heading" />
            <div className="cards">
              {cards.map((card) => (
                <div key={card}>{greyBoxes(3)}</div>
              ))}
            </div>
          </Fragment>
        ))}
      </div>
    </div>
  );
}
