/** What Android says when it asks for the camera again after a refusal. */
export interface PermissionTexts {
  title: string;
  message: string;
}

/** Requests the camera on mount. It also turns true when the user allows it later, in the system settings. */
export type UseCameraAccess = (texts: PermissionTexts, onRefused: () => void) => boolean;
