import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { hkSignatureLabels } from '@/config/settings';
import type { HKSession } from '../store/session/types';

/** 32 lower-case hexadecimal digits. */
export const getMd5String = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));

// Leaves out characters that look alike.
const LETTERS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

export const getRandomString = (length?: number): string =>
  Array.from({ length: length || 32 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** What the server checks beside each request of a logged-in customer. */
export interface SignedToken {
  authToken: string;
  nonce: string;
  signature: string;
}

/** Signs the token of a session, with a fresh nonce each time. */
export const signToken = ({
  authToken,
  secretKey,
}: {
  authToken: string;
  secretKey: string;
}): SignedToken => {
  const nonce = getRandomString(10);
  const text = secretKey + hkSignatureLabels.authToken + authToken + hkSignatureLabels.nonce + nonce;
  return { authToken, nonce, signature: getMd5String(text) };
};

/** The params that trade a login's ticket for its token. */
export const signFrog = ({ secretKey, frog }: { secretKey: string; frog: string }) => ({
  frog,
  signature: getMd5String(secretKey + hkSignatureLabels.frog + frog),
});

/** An incomplete session counts as none. */
export const isCompleteSession = (session?: HKSession | null): session is HKSession =>
  !!session?.secretKey && !!session.authToken && !!session.loginSubject;
