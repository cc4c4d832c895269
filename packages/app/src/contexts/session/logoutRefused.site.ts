import { client } from '~/client/client';
import { TOKEN_QUERY, REFRESH_TOKEN_QUERY } from '~/client/localState';
import { AppEvents, Emitter } from '~/utils/emitter';
import { removeOwnRecords } from './ownRecords';

/** Somebody else may use the computer next. So the customer is logged out all the same, and told about the refusal. */
export function logoutRefused() {
  client.writeQuery({ query: TOKEN_QUERY, data: { token: null } });
  client.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken: null } });
  removeOwnRecords(client.cache);
  Emitter.emit(AppEvents.onLogoutRefused);
}
