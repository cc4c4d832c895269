/*
 * Builds the schema and the starting values of the password step. The fields are checked one by
 * one, then the two passwords are compared, and a difference is reported on the confirmation
 * field.
 */
import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';
import { newPassword, mismatchMessage } from '~/rules/newPassword';

const texts = textsIn('screen.register.password');

/**
 * When isAsked is false, true and false both pass, so terms that have no row on the screen can't
 * block the form with their default of false. When it is true, only a ticked box passes.
 */
const agreed = (isAsked: boolean, message: string) =>
  v.pipe(
    v.boolean(),
    v.check((value) => value || !isAsked, message),
  );

/** `asksFor` says whether the customer must agree to the terms of the club and to those of the shop. */
export const passwordValidation = (asksFor: { club: boolean; ecommerce: boolean }) =>
  v.pipe(
    v.object({
      password: newPassword,
      passwordConfirmation: v.string(),
      agreeToTermsClub: agreed(asksFor.club, texts('agree_conditions_club')),
      agreeToTermsEcommerce: agreed(asksFor.ecommerce, texts('agree_conditions_ecommerce')),
      useBiometric: v.boolean(),
    }),
    v.forward(
      v.check((values) => values.password === values.passwordConfirmation, mismatchMessage),
      ['passwordConfirmation'],
    ),
  );

export const passwordDefaultValues = {
  password: '',
  passwordConfirmation: '',
  agreeToTermsClub: false,
  agreeToTermsEcommerce: false,
  useBiometric: false,
};
