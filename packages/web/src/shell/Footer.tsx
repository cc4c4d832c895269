/*
 * Shows the customer's favorite store at the bottom of a page: the logo, the store's name and
 * address, and a link to its phone number if it has one. The store comes from the customer's
 * session, not from the page. The colours are those of the header's top.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { placeOf } from '~/components/store/StoreItem/places';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerTopColors } from '../header/colorSchemes';
import { HeaderLogo } from '../header/HeaderLogo';

export function Footer() {
  const { colors, components } = useTheme();
  const { favoriteStore: store } = useConsumer();
  const scheme = headerTopColors(components.webHeader.colorScheme, colors.client.composition);
  // This return has to stay below the hooks, because React needs the same hooks in each render,
  // with or without a store.
  if (!store) return null;
  return (
    <footer
      className="footer"
      style={asProperties(colors, { '--background': scheme.backgroundColor, '--text': scheme.color })}
    >
      <div className="page">
        <HeaderLogo />
        <div>
          <p>
            <b>{store.name}</b>
          </p>
          <p>{placeOf(store).address}</p>
        </div>
        {store.phone ? (
          <div>
            <p>
              <b>{textOf('component.web_footer.contacts.title')}</b>
            </p>
            <a className="phone" href={`tel:${store.phone.replace(/\D/g, '')}`}>
              <AwesomeIcon icon="phone" size="sm" color={scheme.color} />
              {store.phone}
            </a>
          </div>
        ) : null}
      </div>
    </footer>
  );
}
