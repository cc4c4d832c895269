import { platformSwitch } from '~/platform/platformSwitch';

/** A style's value, in whose place the storefront's style sheets can set another one with the CSS variable. */
export const pageValue = <Value extends number | string>(variable: `--${string}`, value: Value) =>
  platformSwitch({
    mobile: value,
    web: `var(${variable}, ${typeof value === 'number' ? `${value}px` : value})` as Value,
  }) as Value;
