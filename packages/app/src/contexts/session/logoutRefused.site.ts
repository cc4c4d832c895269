import { client } from '~/client/client';
import { TOKEN_QUERY, REFRESH_TOKEN_QUERY } from '~/client/localState';
import { AppEvents, Emitter } from '~/utils/emitter';
import { removeOwnRecords } from './ownRecords';

/** Others may use the computer next: whoever logs out is gone from it in any case, and is told what went wrong. */
export function logoutRefused() {
  client.writeQuery({ query: TOKEN_QUERY, data: { token: null } });
  client.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken: null } });
  removeOwnRecords(client.cache);
  Emitter.emit(AppEvents.onLogoutRefused);
}
