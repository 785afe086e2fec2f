import type { StyleProp, ViewStyle } from 'react-native';
import type { PermissionTexts } from '../cameraAccess/types';

export const codeKinds = [
  'qr',
  'code128',
  'code93',
  'code39',
  'codabar',
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
  'itf14',
  'pdf417',
  'datamatrix',
  'aztec',
] as const;

export type CodeKind = (typeof codeKinds)[number];

/** A code comes in one of two forms; `type` and `format` name its kind as the recogniser does. */
export type CodeEvent =
  | { data: string; type: string; barcodes?: undefined }
  | { barcodes: { data: string; format: string }[]; data?: undefined };

export type CameraState = 'ready' | 'refused' | 'no camera';

export interface ScannerViewProps {
  /** Codes of these kinds come as {`data`, `type`}. */
  kinds: readonly CodeKind[];
  /** Further kinds that come as {`barcodes`}. */
  detectorKinds: readonly CodeKind[];
  /** False releases the camera, as while another screen covers this one. Two camera views stop each other. */
  active: boolean;
  torch?: boolean;
  /** From 0, the widest, to 1. */
  zoom?: number;
  facing?: 'back' | 'front';
  permissionTexts: PermissionTexts;
  style?: StyleProp<ViewStyle>;
  /** Called for each read, many times a second while a code stays in view. */
  onCode(event: CodeEvent): void;
  onStateChange?(state: CameraState): void;
  /** Browsers: the code reader failed to load. */
  onError?(error: unknown): void;
}

export interface ScannerViewHandle {
  pausePreview(): void;
  resumePreview(): void;
}

/** The event for a read; undefined when no handler takes codes of its kind. */
export const codeEvent = (
  { data, type }: { data: string; type: string },
  { kinds, detectorKinds }: Pick<ScannerViewProps, 'kinds' | 'detectorKinds'>,
): CodeEvent | undefined => {
  const kind = kindOf(type);
  if (!kind || kinds.includes(kind)) return { data, type };
  if (detectorKinds.includes(kind)) return { barcodes: [{ data, format: type }] };
};

/** Recognisers write one kind in many ways: "code128", "CODE_128", "org.iso.Code128". */
export const kindOf = (type: string): CodeKind | undefined =>
  codeKinds.find(kind => plain(type).includes(plain(kind)));

const plain = (name: string) => name.toLowerCase().replace(/[^a-z0-9]/g, '');
