// The Bluetooth library's native side. The adapter is on, and one cabinet without a screen is near.
import { withConstants } from './stubs.mjs';

const EVENTS = ['ScanEvent', 'ReadEvent', 'StateChangeEvent', 'RestoreStateEvent', 'DisconnectionEvent'];
const SERVICE = '0000a00a-0000-1000-8000-00805f9b34fb';
const cabinet = { id: 'A0B1C2D3E423', name: 'LBA0B1C2D3E423', localName: null, serviceUUIDs: [SERVICE] };

/** By command: the device data, and "Wi-Fi is set". */
const replies = { 5: 'aa010c05000c0c0000000000', 6: 'aa0106060000' };

export const createBluetooth = phone => {
  let monitor;
  return withConstants(Object.fromEntries(EVENTS.map(name => [name, name])), {
    createClient: () => (phone.isBluetoothOpen = true),
    destroyClient: async () => (phone.isBluetoothOpen = false),
    state: async () => (phone.settings.bluetooth === 'off' ? 'PoweredOff' : 'PoweredOn'),
    async startDeviceScan(services) {
      if (phone.settings.locationService === 'off')
        return phone.defer(() => phone.emit('ScanEvent', ['{"errorCode":601}', null]));
      if (phone.os === 'android' && !phone.hasPermission('BLUETOOTH_SCAN'))
        phone.problems.push('Android refuses a scan without BLUETOOTH_SCAN');
      else if (services.includes(SERVICE)) phone.defer(() => phone.emit('ScanEvent', [null, cabinet]));
    },
    connectToDevice: async () => cabinet,
    discoverAllServicesAndCharacteristicsForDevice: async () => cabinet,
    cancelDeviceConnection: async () => cabinet,
    isDeviceConnected: async () => true,
    servicesForDevice: async () => [{ uuid: SERVICE }],
    characteristicsForDevice: async () => [
      { uuid: 'b002', isWritableWithResponse: true },
      { uuid: 'b003', isNotifiable: true },
    ],
    monitorCharacteristicForDevice(_device, _service, _characteristic, transaction) {
      monitor = transaction;
      return new Promise(() => {});
    },
    async writeCharacteristicForDevice(_device, _service, uuid, written) {
      const frame = Buffer.from(written, 'base64');
      phone.bluetoothFrames.push(frame);
      const value = Buffer.from(replies[frame[3]], 'hex').toString('base64');
      phone.defer(() => phone.emit('ReadEvent', [null, { value }, monitor]));
      return { uuid };
    },
  });
};
