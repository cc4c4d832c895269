import { TimeoutError } from 'rxjs';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';
import { graphQLErrors } from './graphQLErrors';

/** What the customer reads about a failure: the app's or the gateway's own message, never a technical one. */
export const errorMessage = (error: unknown): string =>
  (error instanceof AppError ? error.message : graphQLErrors(error)[0]?.message) ||
  translate(error instanceof TimeoutError ? 'errors.no_answer' : 'errors.unexpected');
