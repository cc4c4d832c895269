import type { Consumer } from '~/graphql/consumer/me';

type Profile = Pick<Consumer, 'personType' | 'phone' | 'birthDate' | 'gender' | 'email' | 'name'>;

/** Whether the shop and the club know all that they need. An app that doesn't ask people for it can't miss it. */
export function isProfileComplete(consumer: Profile, asksPeople: boolean): boolean {
  const { personType, phone, birthDate, gender, email, name } = consumer;
  if (personType !== 'NATURAL') return Boolean(phone && email && name);
  return !asksPeople || Boolean(phone && birthDate && gender);
}
