export interface PickedPhoto {
  didCancel?: boolean;
  errorMessage?: string;
  assets?: { uri: string }[];
}

/** Lets the user choose one photo from the phone's library. Never rejects. */
export type PickPhoto = (options: {
  mediaType: 'photo';
  quality: number;
  maxWidth: number;
  maxHeight: number;
}) => Promise<PickedPhoto>;

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
