/** The page whose camera has read a cabinet's code. */
export interface ScannerPage {
  mounted: boolean;
  /** Re-arms the scanner. */
  finishScanning(): void;
  /** Written by the cabinet binding code. */
  modelDismissTimer?: ReturnType<typeof setTimeout>;
}

export interface ScanCabinetOptions {
  view: ScannerPage;
  cabinetCode: string;
  username: string;
  userId: string | number;
  /** After a new binding or a take-over. */
  callbackBindCabinetSuccess?: () => void;
  /** The cabinet was the user's already, and is now the current one. */
  callbackHasBeenBindedCabinet?: () => void;
}

/** What the scanner needs of the cabinet app. The route passes it in: main pages import no sub-app. */
export interface CabinetScanning {
  scanCabinetCode(options: ScanCabinetOptions): void;
  getCabinetInfoFromEditPageQrCode(payload: string): { cabinetCode: string; timestamp: string } | null;
}
