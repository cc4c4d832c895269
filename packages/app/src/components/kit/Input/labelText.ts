import { translate } from '~/i18n/translate';

/** The line above a field: one ending, whatever the tables or the caller put there. Undefined without a label. */
export function labelText(label: string | undefined, required: boolean): string | undefined {
  const text = translate(label);
  if (!text) return undefined;
  return required ? `${text.replace(/[:*]/g, '')}*:` : `${text.replace(/:/g, '')}:`;
}
