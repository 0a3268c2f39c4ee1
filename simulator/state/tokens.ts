import { randomUUID } from 'node:crypto';
import { entry, type State, type User } from './state';

/** Issues a token pair. The access token is an unsigned JWT, since the app reads its `email` claim. */
export function newTokens(state: State, user: User, refresh: string = randomUUID()) {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');
  const now = Date.now();
  const expires = now + state.tokenLife * 1000;
  const [iat, exp] = [now, expires].map((time) => Math.floor(time / 1000));
  const claims = { iss: 'simulator', sub: user.id, email: user.email, iat, exp, jti: randomUUID() };
  const access = `${part({ alg: 'none', typ: 'JWT' })}.${part(claims)}.${part({})}`;
  state.tokens[access] = { userId: user.id, refresh, expires };
  return { access, refresh };
}

export function userOfToken(state: State, token: string): User | null {
  const known = entry(state.tokens, token);
  return known && known.expires > Date.now() ? (entry(state.users, known.userId) ?? null) : null;
}

/** Consumes a refresh token, revokes its access tokens and returns its user. */
export function takeRefreshToken(state: State, refresh: string): User | null {
  const known = Object.entries(state.tokens).filter(([, token]) => token.refresh === refresh);
  for (const [access] of known) delete state.tokens[access];
  return known[0] ? (entry(state.users, known[0][1].userId) ?? null) : null;
}
