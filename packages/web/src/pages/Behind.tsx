import { Fragment } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from '../header/colorSchemes';

const placesFor = (count: number) => Array.from({ length: count }, (_, index) => <i key={index} />);
const cards = [0, 1, 2, 3, 4, 5];

/** The outline of a shop: the retailer's logo, and places where its goods would be. */
export function Behind() {
  const { colors, components } = useTheme();
  const logo = useApp().company?.logo;
  const { backgroundColor, color } = headerMiddleColors(components.webHeader.colorScheme);
  return (
    <div className="outline" aria-hidden>
      <div
        className="bar-middle"
        style={asProperties(colors, { '--ground': backgroundColor, '--ink': color })}
      >
        <div className="row alone">
          <span className="logo">{logo ? <img src={logo} alt="" /> : null}</span>
        </div>
      </div>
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
