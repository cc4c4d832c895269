import { translate } from '~/i18n/translate';

/** The spoken name of a control in the address form; it is also the control's test id. */
export const spoken = (name: string) => translate(`accessibility.component.address_form.${name}`);
