/*
 * Draws the main bar, with its colors taken from the theme and its state from the header's
 * context. The minimal header keeps just the logo, centered. Otherwise there are two search
 * fields, one in the bar for wide screens and one in a drawer for narrow ones. Both are mounted at
 * once and share the typed text and the open state of the suggestions, so a change to the field
 * has to work for two copies.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from './colorSchemes';
import { HeaderCart } from './HeaderCart';
import { HeaderLogo } from './HeaderLogo';
import { MyAccount } from './MyAccount';
import { SearchField } from './SearchField';
import { EWebHeaderType } from './headerType';
import { useWebHeader } from './WebHeaderProvider';

const textKeys = textsIn('component.web_header.header_middle');

/** The bar with logo, search, account and cart. It stays in view while the page scrolls. */
export function HeaderMiddle() {
  const { colors, components } = useTheme();
  const header = useWebHeader();
  const { isLoggedIn, consumerData } = useConsumer();
  // Unlike the bars above and below, this one takes its colors from the header's scheme alone,
  // without the general composition.
  const { backgroundColor, color, cart } = headerMiddleColors(components.webHeader.colorScheme);
  const properties = asProperties(colors, {
    '--background': backgroundColor,
    '--text': color,
    '--cart-background': cart.backgroundColor,
    '--cart-text': cart.color,
    '--badge-background': cart.badge.backgroundColor,
    '--badge-text': cart.badge.color,
  });
  const isMinimal = header.headerType === EWebHeaderType.MINIMAL;
  // Greets by first name: "Ana Maria" becomes "Ana". While the customer's data is missing, or the
  // name is empty, the result is falsy and the button shows the general account label instead.
  const name = consumerData?.name?.split(' ')[0];
  // Drives the toggle's icon, its aria-expanded, the drawer's class and the focus of the drawer's
  // field, so these can't disagree.
  const isOpen = header.isBottomSearchOpen;
  return (
    <div id="header-middle" className="bar-middle" style={properties}>
      <div className="page">
        <div className={isMinimal ? 'row centered' : 'row'}>
          <HeaderLogo />
          {isMinimal ? null : (
            <>
              <div className="search-column">
                <SearchField className="wide-only" />
              </div>
              <button
                type="button"
                className="search-toggle narrow-only"
                aria-label={textOf(textKeys('search_placeholder'))}
                aria-expanded={isOpen}
                onClick={() => {
                  // Passes the opposite of the value that was rendered, because the function sets
                  // the state rather than flipping it.
                  header.toggleBottomSearchOpen(!isOpen);
                }}
              >
                <AwesomeIcon icon={isOpen ? 'close' : 'search'} size="xl" color={color} />
              </button>
              <MyAccount
                label={
                  isLoggedIn && name
                    ? textOf(textKeys('hello_message'), { name })
                    : textOf(textKeys('my_account'))
                }
                options={header.myAccountOptions}
                color={color}
              />
              <HeaderCart color={cart.color} />
            </>
          )}
        </div>
      </div>
      {isMinimal ? null : (
        <div
          className={`drawer narrow-only ${isOpen ? 'open' : ''} ${header.isInputAutoSuggestOpen ? 'suggestions-open' : ''}`}
        >
          <div>
            <div className="page">
              <SearchField isFocused={isOpen} />
            </div>
          </div>
        </div>
      )}
    </div>
  );
}
