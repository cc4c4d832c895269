import { useCompanyQuery } from '~/graphql/config/company';
import { LineLogo } from '~/resources/logos';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from '../header/colorSchemes';

/** The header of a page that is no store's: the retailer's own logo. Who has no shop brings it with the build. */
export function LogoBar() {
  const { colors, components } = useTheme();
  const logo = useCompanyQuery({ fetchPolicy: 'cache-first' }).data?.company?.logo;
  const { backgroundColor, color } = headerMiddleColors(components.webHeader.colorScheme);
  return (
    <div className="bar-middle" style={asProperties(colors, { '--ground': backgroundColor, '--ink': color })}>
      <div className="row alone">
        <span className="logo">
          {logo ? <img src={logo} alt="" /> : <LineLogo width="100%" height="100%" color="var(--ink)" />}
        </span>
      </div>
    </div>
  );
}
