/*
 * Offers the phone's SVG components in a browser, under the same names and types, by rendering the
 * browser's own elements.
 */
import type { ComponentProps, SVGProps } from 'react';
import { StyleSheet } from 'react-native';
import type * as phone from './svg';

export type { NumberProp, SvgProps } from './svg';

/** Browsers have these as elements of their own. */
const elements: unknown = { Circle: 'circle', G: 'g', Path: 'path', Rect: 'rect' };
export const { Circle, G, Path, Rect } = elements as typeof phone;

type SvgProps = phone.SvgProps & Pick<SVGProps<SVGSVGElement>, 'dangerouslySetInnerHTML'>;

/**
 * The phone's `style` may be a nested list, but an element in the browser needs a single object.
 */
export const Svg = ({ style, accessibilityLabel, ...props }: SvgProps) => (
  <svg
    aria-label={accessibilityLabel}
    {...(props as SVGProps<SVGSVGElement>)}
    style={StyleSheet.flatten(style) as object}
  />
);

/** Shows the text of an SVG file, such as the retailer's logo. */
export function SvgXml({ xml, override }: ComponentProps<typeof phone.SvgXml>) {
  // '<svg width="24"><path/></svg>' gives ' width="24"' and '<path/>'. Missing or unmatched text
  // gives an empty drawing.
  const [, attributes = '', shapes = ''] = /<svg([^>]*)>(.*)<\/svg>/s.exec(xml ?? '') ?? [];
  const own = Array.from(attributes.matchAll(/([\w:-]+)="([^"]*)"/g), ([, name, value]) => [name, value]);
  // `override` comes later, so it wins over the file's own attributes.
  return <Svg {...Object.fromEntries(own)} {...override} dangerouslySetInnerHTML={{ __html: shapes }} />;
}
