/** Degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** Rejects when the user or the phone refuses. */
export type CurrentPosition = () => Promise<Position>;
