import { translate } from '~/i18n/translate';

/** What a screen reader says of a control of the form; its test id, too. */
export const spoken = (name: string) => translate(`accessibility.component.address_form.${name}`);
