import type { Checked, TextKey } from './translate';

/** Of several names those that lead to a text. */
type Fitting<Group extends string, Name> = Name extends string
  ? [Checked<`${Group}.${Name}`>] extends [never]
    ? never
    : Name
  : never;

/** The keys below a path: `textsIn('screen.cart')('title')` is "screen.cart.title". A misspelt one doesn't compile. */
export const textsIn =
  <Group extends TextKey>(group: Group) =>
  <Name extends string>(name: Fitting<Group, Name>) =>
    `${group}.${name}` as const;
