import { useApp } from '~/contexts/app/AppProvider';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from '../header/colorSchemes';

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
        <i className="banner" />
        {[0, 1].map((row) => (
          <div key={row}>
            <i className="heading" />
            <div className="cards">
              {cards.map((card) => (
                <i key={card} />
              ))}
            </div>
          </div>
        ))}
      </div>
    </div>
  );
}
