import { useCompanyQuery } from '~/graphql/config/company';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from '../header/colorSchemes';

/** The header of a page that is no store's: the retailer's own logo. */
export function LogoBar() {
  const { colors, components } = useTheme();
  const logo = useCompanyQuery({ fetchPolicy: 'cache-first' }).data?.company?.logo;
  const { backgroundColor, color } = headerMiddleColors(components.webHeader.colorScheme);
  return (
    <div className="bar-middle" style={asProperties(colors, { '--ground': backgroundColor, '--ink': color })}>
      <div className="row alone">
        <span className="logo">{logo ? <img src={logo} alt="" /> : null}</span>
      </div>
    </div>
  );
}
