import type { Ref } from 'react';
import type { PermissionTexts } from '../cameraAccess/types';
import type { CameraState } from '../scanner/types';

export interface Photo {
  /** A file on phones. In a browser a `blob:` address, which lasts until the page is reloaded. */
  uri: string;
  width: number;
  height: number;
}

export interface CaptureOptions {
  /** JPEG quality, from 0 to 1. */
  quality: number;
}

export interface PhotoCameraHandle {
  isReady(): boolean;
  /** Resolves an upright JPEG, or rejects. */
  takePicture(options: CaptureOptions): Promise<Photo>;
}

/** The back camera. It fills its parent and asks for the permission when it mounts. */
export interface PhotoCameraProps {
  ref?: Ref<PhotoCameraHandle>;
  /** False releases the camera, as while another screen covers this one. */
  active: boolean;
  torch: boolean;
  permissionTexts: PermissionTexts;
  onStateChange(state: CameraState): void;
}
