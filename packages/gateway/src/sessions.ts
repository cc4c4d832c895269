import { randomUUID } from 'node:crypto';
import type { Consumer } from './consumer';

interface Session {
  consumer: Consumer;
  refreshToken: string;
}

interface AccessToken {
  session: Session;
  expiresAt: number;
  /** The run of the app that used it last. With this a test can expire the tokens of a single browser. */
  sessionId: string;
}

/** The logged-in customers. Access tokens expire soon, refresh tokens last until the logout. */
export class Sessions {
  private sessions = new Map<string, Session>();
  private accessTokens = new Map<string, AccessToken>();

  constructor(
    private now: () => Date,
    private lifetime: number,
  ) {}

  open(consumer: Consumer, sessionId: string) {
    const session = { consumer, refreshToken: randomUUID() };
    this.sessions.set(session.refreshToken, session);
    return this.issue(session, sessionId);
  }

  /**
   * Returns new tokens, or null if `token` is invalid. An app without a refresh token may send its last access token.
   */
  renew(token: string, sessionId: string, isUsedOnce = false) {
    const session = this.sessions.get(token) ?? this.accessTokens.get(token)?.session;
    if (!session || !this.sessions.delete(session.refreshToken)) return null;
    if (isUsedOnce) session.refreshToken = randomUUID();
    this.sessions.set(session.refreshToken, session);
    return this.issue(session, sessionId);
  }

  consumerOf(token: string, sessionId: string): Consumer | null {
    const access = this.accessTokens.get(token);
    if (!access || access.expiresAt <= this.now().getTime()) return null;
    access.sessionId = sessionId;
    return access.session.consumer;
  }

  close(refreshToken: string) {
    this.sessions.delete(refreshToken);
    for (const [token, { session }] of this.accessTokens)
      if (session.refreshToken === refreshToken) this.accessTokens.delete(token);
  }

  expire({ sessionId, refreshTokens }: { sessionId?: string; refreshTokens?: boolean } = {}) {
    for (const access of this.accessTokens.values()) {
      if (sessionId && access.sessionId !== sessionId) continue;
      access.expiresAt = 0;
      if (refreshTokens) this.sessions.delete(access.session.refreshToken);
    }
  }

  private issue(session: Session, sessionId: string) {
    const accessToken = randomUUID();
    this.accessTokens.set(accessToken, {
      session,
      sessionId,
      expiresAt: this.now().getTime() + this.lifetime,
    });
    return {
      accessToken,
      refreshToken: { token: session.refreshToken, expiresIn: Math.round(this.lifetime / 1000) },
    };
  }
}
