import { createHash, createHmac, randomBytes } from 'node:crypto';

/**
 * The service's side of the Secure Remote Password exchange: the password never travels, both sides prove that they
 * know it. `A` is what the client sent to begin with.
 */
export function startPasswordExchange(poolName: string, userId: string, password: string, clientValue: string) {
  const A = BigInt(`0x${clientValue}`);
  const salt = randomNumber(16);
  const verifier = power(G, hash(salt, sha256(`${poolName}${userId}:${password}`)));
  const b = randomNumber(32);
  const B = (K * verifier + power(G, b)) % N;
  const secretBlock = randomBytes(64);

  return {
    challenge: {
      USERNAME: userId,
      USER_ID_FOR_SRP: userId,
      SALT: salt.toString(16),
      SRP_B: B.toString(16),
      SECRET_BLOCK: secretBlock.toString('base64'),
    },
    isProof(signature: string, timestamp: string) {
      const u = hash(A, B);
      const shared = power(A * power(verifier, u), b);
      const extracted = hmac(bytes(u), bytes(shared));
      const key = hmac(extracted, Buffer.from('Caldera Derived Key\x01')).subarray(0, 16);
      const signed = Buffer.concat([Buffer.from(poolName + userId), secretBlock, Buffer.from(timestamp)]);
      return hmac(key, signed).toString('base64') === signature;
    },
  };
}

/** The 3072-bit group of RFC 3526. */
const N = BigInt(
  `0x${[
    'FFFFFFFFFFFFFFFFC90FDAA22168C234C4C6628B80DC1CD129024E088A67CC74020BBEA63B139B22514A08798E3404DD',
    'EF9519B3CD3A431B302B0A6DF25F14374FE1356D6D51C245E485B576625E7EC6F44C42E9A637ED6B0BFF5CB6F406B7ED',
    'EE386BFB5A899FA5AE9F24117C4B1FE649286651ECE45B3DC2007CB8A163BF0598DA48361C55D39A69163FA8FD24CF5F',
    '83655D23DCA3AD961C62F356208552BB9ED529077096966D670C354E4ABC9804F1746C08CA18217C32905E462E36CE3B',
    'E39E772C180E86039B2783A2EC07A28FB5C55DF06F4C52C9DE2BCBF6955817183995497CEA956AE515D2261898FA0510',
    '15728E5A8AAAC42DAD33170D04507A33A85521ABDF1CBA64ECFB850458DBEF0A8AEA71575D060C7DB3970F85A6E1E4C7',
    'ABF5AE8CDB0933D71E8C94E04A25619DCEE3D2261AD2EE6BF12FFA06D98A0864D87602733EC86A64521F2B18177B200C',
    'BBE117577A615D6C770988C0BAD946E208E24FA074E5AB3143DB5BFCE0FD108E4B82D120A93AD2CAFFFFFFFFFFFFFFFF',
  ].join('')}`,
);
const G = 2n;
const K = hash(N, G);

function power(base: bigint, exponent: bigint) {
  let result = 1n;
  let square = base % N;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % N;
    square = (square * square) % N;
  }
  return result;
}

function hash(...values: (bigint | Buffer)[]) {
  const joined = Buffer.concat(values.map(value => (typeof value === 'bigint' ? bytes(value) : value)));
  return BigInt(`0x${sha256(joined).toString('hex')}`);
}

/** With a leading zero byte where the first bit is set, so that the number can't be read as a negative one. */
function bytes(value: bigint) {
  const digits = value.toString(16);
  const even = digits.length % 2 ? `0${digits}` : digits;
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex');
}

function sha256(value: string | Buffer) {
  return createHash('sha256').update(value).digest();
}

function hmac(key: Buffer, value: Buffer) {
  return createHmac('sha256', key).update(value).digest();
}

function randomNumber(length: number) {
  return BigInt(`0x${randomBytes(length).toString('hex')}`);
}
