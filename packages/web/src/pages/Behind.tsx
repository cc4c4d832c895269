/*
 * Apart from the logo bar this is fixed markup: empty elements stand for banners, rounds and two
 * rows of six cards. `aria-hidden` keeps screen readers from it.
 */
import { Fragment } from 'react';
import { LogoBar } from './LogoBar';

/**
 * The places never change their order, so the index will do as key.
 */
const placesFor = (count: number) => Array.from({ length: count }, (_, index) => <i key={index} />);
const cards = [0, 1, 2, 3, 4, 5];

/** The outline of a shop: the retailer's logo, and places where its goods would be. */
export function Behind() {
  return (
    <div className="outline" aria-hidden>
      <LogoBar />
      <div className="page">
        <div className="banners">{placesFor(2)}</div>
        <div className="rounds">{placesFor(12)}</div>
        {[0, 1].map((row) => (
          <Fragment key={row}>
            <i className="heading" />
            <div className="cards">
              {cards.map((card) => (
                <div key={card}>{placesFor(3)}</div>
              ))}
            </div>
          </Fragment>
        ))}
      </div>
    </div>
  );
}
