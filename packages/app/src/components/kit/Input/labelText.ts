import { translate } from '~/i18n/translate';

/** The label above a field: it ends with one colon, or "*:" if required, whether or not the given text has them. */
export function labelText(label: string | undefined, required: boolean): string | undefined {
  const text = translate(label);
  if (!text) return undefined;
  return required ? `${text.replace(/[:*]/g, '')}*:` : `${text.replace(/:/g, '')}:`;
}
