/*
 * Checks the address form's values and gives each refused field a translated message.
 */
import * as v from 'valibot';
import { translate } from '~/i18n/translate';
import { ConsumerAddressType } from '~/graphql/enums';
import type { AddressFormValues } from './addressValues';

/**
 * Returns a function, so the text is translated when a check fails and not when the module loads.
 */
const message = (name: string, parameters?: Record<string, number>) => () =>
  translate(`screen.address_form.validation.${name}`, parameters);

const required = (name: string) => v.pipe(v.string(message(name)), v.nonEmpty(message(name)));

/**
 * `complement`, `cityId` and `federativeUnit` may be empty. A postal code of "13101-20" fails,
 * being 8 characters long, as does a house number of 8.
 */
export const AddressFormSchema = v.object({
  id: v.optional(v.string()),
  postalCode: v.pipe(
    required('postal_code_required'),
    v.minLength(9, message('postal_code_min', { min: 9 })),
  ),
  cityName: required('city'),
  cityId: v.optional(v.string()),
  federativeUnit: v.string(),
  neighborhood: required('neighborhood'),
  street: required('street'),
  number: v.pipe(required('number'), v.maxLength(7, message('max_number', { max: 7 }))),
  complement: v.string(),
  type: v.enum(ConsumerAddressType, message('type')),
  coordinates: v.optional(v.object({ lat: v.number(), lng: v.number() })),
  latitude: v.optional(v.number()),
  longitude: v.optional(v.number()),
}) satisfies v.GenericSchema<AddressFormValues>;
