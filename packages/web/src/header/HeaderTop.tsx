/*
 * Draws the top bar from the customer's favorite store. Its button sets a flag in the header's
 * context, which opens the store dialog rendered beside the bars. Wide screens get the full line
 * with street, city and state, and narrow ones a shorter text. The phone link keeps only the
 * digits of the number: "(11) 5550-1234" is dialed as 1155501234.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerTopColors } from './colorSchemes';
import { useWebHeader } from './WebHeaderProvider';

const textKeys = textsIn('component.web_header.header_top');

/** Leaves out the hyphens and commas around missing parts of an address. */
const withoutGaps = (line: string) =>
  line
    .split(' - ')
    .map((part) => part.split(', ').filter(Boolean).join(', '))
    .filter(Boolean)
    .join(' - ');

/** The bar with the store's name, which opens the list of stores, and its phone number. */
export function HeaderTop() {
  const { colors, components } = useTheme();
  const { toggleStoreBottomSheetOpen } = useWebHeader();
  const { favoriteStore: store } = useConsumer();
  // With the MINIMAL scheme the text color follows the general composition, for instance gray.700
  // when that is MINIMAL too.
  const scheme = headerTopColors(components.webHeader.colorScheme, colors.client.composition);
  const properties = asProperties(colors, {
    '--background': scheme.backgroundColor,
    '--text': scheme.color,
    '--emphasis': scheme.weightColor,
    '--border': scheme.borderBottomColor,
  });
  // The empty object keeps the destructuring from throwing while there is no store or it has no
  // address.
  const { street, city } = store?.address ?? {};
  // Any of these can be undefined, which leaves gaps in the translated line. In "Center - , Recife
  // - PE" the middle part splits into an empty piece and "Recife", and the line becomes "Center -
  // Recife - PE".
  const place = { store: store?.name, street, city: city?.name, state: city?.state?.federativeUnit };
  return (
    <div id="header-top" className="bar-top" style={properties}>
      <div className="page">
        <div className="row">
          <button type="button" aria-haspopup="dialog" onClick={() => toggleStoreBottomSheetOpen(true)}>
            <span className="wide-only">{textOf(textKeys('selected_store_message'))}</span>
            <b className="ellipsis">
              <span className="wide-only">{withoutGaps(textOf(textKeys('selected_store'), place))}</span>
              <span className="narrow-only">{textOf(textKeys('selected_store_small_screen'), place)}</span>
            </b>
            <AwesomeIcon icon="chevron-down" size="xs" color={scheme.weightColor} />
          </button>
          {store?.phone ? (
            <a className="phone wide-only" href={`tel:${store.phone.replace(/\D/g, '')}`}>
              <AwesomeIcon icon="phone" size="sm" color={scheme.color} />
              {store.phone}
            </a>
          ) : null}
        </div>
      </div>
    </div>
  );
}
