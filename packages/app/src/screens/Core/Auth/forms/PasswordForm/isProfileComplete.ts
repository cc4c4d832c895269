import type { Consumer } from '~/graphql/consumer/me';

type Profile = Pick<Consumer, 'personType' | 'phone' | 'birthDate' | 'gender' | 'email' | 'name'>;

/** Whether the customer has given all data that the retailer requires. */
export function isProfileComplete(consumer: Profile, requiresPersonalData: boolean): boolean {
  const { personType, phone, birthDate, gender, email, name } = consumer;
  if (personType !== 'NATURAL') return Boolean(phone && email && name);
  return !requiresPersonalData || Boolean(phone && birthDate && gender);
}
