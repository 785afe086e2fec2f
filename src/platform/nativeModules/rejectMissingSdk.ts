/** Rejects without a message, so that each caller shows its own Chinese text for "could not start". */
export const rejectMissingSdk = (): Promise<never> => Promise.reject({ code: 'SDK_MISSING' });
