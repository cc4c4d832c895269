import { useCompanyQuery } from '~/graphql/config/company';
import { LineLogo } from '~/resources/logos';
import { useTheme } from '~/theme/ThemeContext';
import { asProperties, headerMiddleColors } from '../header/colorSchemes';
import { Logo } from '../header/Logo';

/** The header of a page that belongs to no store. A retailer without a logo in the gateway has one in the build. */
export function LogoBar() {
  const { colors, components } = useTheme();
  const logo = useCompanyQuery({ fetchPolicy: 'cache-first' }).data?.company?.logo;
  const { backgroundColor, color } = headerMiddleColors(components.webHeader.colorScheme);
  return (
    <div
      className="bar-middle"
      style={asProperties(colors, { '--background': backgroundColor, '--text': color })}
    >
      <div className="row centered">
        <span className="logo">
          <Logo uri={logo} fallback={<LineLogo width="100%" height="100%" color="var(--text)" />} />
        </span>
      </div>
    </div>
  );
}
