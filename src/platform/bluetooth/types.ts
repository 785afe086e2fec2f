export interface BluetoothDevice {
  id: string;
  name: string | null;
  localName: string | null;
  serviceUUIDs: string[] | null;
}

export interface BluetoothCharacteristic {
  uuid: string;
  notifiable: boolean;
  writableWithResponse: boolean;
}

/** Bluetooth Low Energy as the central. Values are Base64 texts of their bytes. */
export interface Bluetooth {
  open(): void;
  close(): void;
  /** Reports the current state at once, then every change: "PoweredOn", "PoweredOff" and others. */
  onState(listener: (state: string) => void): { remove(): void };
  /** Android only. */
  enable(): Promise<void>;
  /** The same device may be reported repeatedly. */
  scan(
    services: string[],
    options: { mode: number },
    listener: (error: unknown, device: BluetoothDevice | null) => void,
  ): void;
  stopScan(): void;
  connect(id: string, options: { autoConnect: boolean }): Promise<{ id: string }>;
  discover(id: string): Promise<void>;
  services(id: string): Promise<{ uuid: string }[]>;
  characteristics(id: string, service: string): Promise<BluetoothCharacteristic[]>;
  notify(
    id: string,
    service: string,
    characteristic: string,
    listener: (error: unknown, value: string | null) => void,
  ): { remove(): void };
  isConnected(id: string): Promise<boolean>;
  write(id: string, service: string, characteristic: string, value: string): Promise<void>;
  /** Also ends an attempt to connect. */
  disconnect(id: string): Promise<void>;
}
