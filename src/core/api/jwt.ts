/** The claims of a JSON Web Token. The signature is not verified here; the backend does that. */
type Claims = { email?: string; iss?: string; iat?: number; exp?: number };

export function claimsOf(token: string): Claims {
  try {
    const bytes = atob((token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/'));
    const escaped = Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join('');
    const claims: unknown = JSON.parse(decodeURIComponent(escaped));
    return typeof claims === 'object' && claims !== null ? claims : {};
  } catch {
    return {};
  }
}
