import { translate } from './translate';

/** A group's text for a name that the gateway has sent, such as "PIX". Without a text, the name itself is returned. */
export function textNamed(group: string, name: string | null | undefined, otherwise = name ?? ''): string {
  const text = Object(translate(group))[(name ?? '').toLowerCase()];
  return typeof text === 'string' ? text : otherwise;
}
