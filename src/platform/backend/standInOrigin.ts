/** Set in a build made for the stand-in server, e.g. http://192.168.1.20:8080. A release has none. */
export const standInOrigin: string | undefined = process.env.EXPO_PUBLIC_BACKEND;
