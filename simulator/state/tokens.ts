import { randomUUID } from 'node:crypto';
import { entry, type State, type User } from './state';

/** Tokens as the apps expect them: the access token can be read and tells the e-mail address. */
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

/** Whose refresh token it is; the access tokens that came with it end here. */
export function takeRefreshToken(state: State, refresh: string): User | null {
  const known = Object.entries(state.tokens).filter(([, token]) => token.refresh === refresh);
  for (const [access] of known) delete state.tokens[access];
  return known[0] ? (entry(state.users, known[0][1].userId) ?? null) : null;
}
