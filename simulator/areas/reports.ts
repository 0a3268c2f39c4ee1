// The error-report service: its own sign-in, and one endpoint per kind of report.
import { randomUUID } from 'node:crypto';
import { read, text } from '../read';
import { type Call, publicRoutes, reject } from '../router';

/**
 * Handles all three report endpoints: it checks the token against those issued at sign-in and
 * returns nothing.
 */
const take = ({ state, token }: Call) => {
  if (!token || !state.reportTokens[token]) reject(0, 'Unauthorized', undefined, 401);
};

export const reports = publicRoutes({
  'POST /auth/local': ({ state, body }) => {
    const { identifier, password } = read(body, { identifier: text, password: text });
    // Any identifier and password will do as long as neither is empty.
    if (!identifier || !password) reject(0, 'Invalid identifier or password');
    const jwt = randomUUID();
    // Registers the token that `take` looks for.
    state.reportTokens[jwt] = true;
    return { jwt };
  },
  'POST /errors': take,
  'POST /uierrors': take,
  'POST /internals': take,
});
