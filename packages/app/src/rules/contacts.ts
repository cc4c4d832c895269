import { translate } from '~/i18n/translate';
import { masks } from '~/utils/masks';

const { onlyNumbers: digitsOf } = masks;

/** All numbers are Brazilian. They may be written with spaces, brackets and hyphens. */
export const phoneAddress = (phone: string | null | undefined) =>
  `tel:+55${digitsOf(phone).replace(/^0+/, '')}`;

export const whatsappAddress = (number: string | null | undefined) =>
  `https://wa.me/55${digitsOf(number)}?text=${translate('screen.store_forms.whatsapp_message')}`;

export const emailAddress = (email: string | null | undefined) => `mailto:${email ?? ''}`;
