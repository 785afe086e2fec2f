/** Android's rationale when it requests the camera again after a denial. */
export interface PermissionTexts {
  title: string;
  message: string;
}

/** Requests the camera on mount. It also turns true when the user allows it later, in the system settings. */
export type UseCameraAccess = (texts: PermissionTexts, onRefused: () => void) => boolean;
