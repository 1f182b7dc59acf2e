import { createHmac, randomUUID } from 'node:crypto';

/** The claims that the app or the sandbox reads. Times are seconds since the epoch. */
export type Claims = {
  sub: string;
  token_use: 'id' | 'access' | 'refresh';
  /** The sign-in that the token comes from: revoking its refresh token revokes them all. */
  origin_jti: string;
  iat: number;
  exp: number;
  username?: string;
  email?: string;
  'cognito:groups'?: string[];
};

export function signToken(claims: Claims) {
  const content = [
    { alg: 'HS256', typ: 'JWT' },
    { ...claims, jti: randomUUID() },
  ]
    .map(encode)
    .join('.');
  return `${content}.${signatureOf(content)}`;
}

/** The claims of a token that was signed here, whether or not it has expired. */
export function readToken(token: string): Claims | undefined {
  const [head, body, signature] = token.split('.');
  if (!body || signature !== signatureOf(`${head}.${body}`)) return undefined;
  return JSON.parse(Buffer.from(body, 'base64url').toString());
}

// Fixed, so that one stays signed in when the sandbox is started anew.
const SIGNING_KEY = 'car wash sandbox';

function signatureOf(content: string) {
  return createHmac('sha256', SIGNING_KEY).update(content).digest('base64url');
}

function encode(value: object) {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
