/*
 * Draws the lowest bar of the full header: a link to the departments for everybody, and the
 * delivery address for logged-in customers. The address button only sets a flag in the header's
 * context, and the address dialog, which is rendered beside the bars, opens from that flag.
 * Without a chosen address the button asks the customer to select one.
 */
import Link from 'next/link';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { useTheme } from '~/theme/ThemeContext';
import { usePage } from '../shell/PageContext';
import { asProperties, headerBottomColors } from './colorSchemes';
import { inlineAddress } from './inlineAddress';
import { useWebHeader } from './WebHeaderProvider';

/**
 * Puts the common prefix before a short name, so keys from other groups, such as the one for
 * selecting an address, are written out in full.
 */
const textKeys = textsIn('component.web_header.header_bottom');

/** The bar with the link to the departments and the customer's delivery address. */
export function HeaderBottom() {
  const { slug } = usePage();
  const { colors, components } = useTheme();
  const { isLoggedIn, addressData } = useConsumer();
  // Sets the state to the value it is given and doesn't flip it, so the button passes true.
  const { toggleAddressBottomSheetOpen } = useWebHeader();
  // The colors depend on the header's own scheme and on the shop's general composition. With
  // MINIMAL, the departments button follows the composition: SECONDARY gives it the secondary
  // color, PRIMARY the primary one.
  const scheme = headerBottomColors(components.webHeader.colorScheme, colors.client.composition);
  // The style sheet reads these custom properties, while the icons get their color name directly
  // as a prop. A changed color has to reach both.
  const properties = asProperties(colors, {
    '--background': scheme.backgroundColor,
    '--text': scheme.color,
    '--emphasis': scheme.weightColor,
    '--button-background': scheme.categoryButton.backgroundColor,
    '--button-text': scheme.categoryButton.color,
  });
  return (
    <div id="header-bottom" className="bar-bottom" style={properties}>
      <div className="page">
        <div className="row">
          <Link href={`/${slug}/categorias`} className="categories" prefetch={false}>
            <AwesomeIcon icon="border-all" size="2xl" color={scheme.categoryButton.color} />
            {textOf(textKeys('categories'))}
          </Link>
          {isLoggedIn ? (
            <div className="delivery">
              <span className="wide-only">{textOf(textKeys('deliver_in'))}</span>
              <button
                type="button"
                data-testid="selectAddressButton"
                aria-haspopup="dialog"
                onClick={() => toggleAddressBottomSheetOpen(true)}
              >
                <span className="ellipsis">
                  {addressData
                    ? inlineAddress(addressData)
                    : textOf('component.address_bottom_sheet.select_address')}
                </span>
                <AwesomeIcon icon="chevron-down" size="xs" color={scheme.weightColor} />
              </button>
            </div>
          ) : null}
        </div>
      </div>
    </div>
  );
}
