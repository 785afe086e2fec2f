// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { Linking, PermissionsAndroid } from 'react-native';
import { BleErrorCode, BleManager } from 'react-native-ble-plx';
import { androidPermissions } from '../androidPermissions';
import { osIsAndroid } from '../os';
import type { Bluetooth } from './types';

const NOT_ALLOWED = '扫描酒柜需要允许附近设备权限；请检查下:手机设置-澄醴阁-附近设备权限是否允许';
/** Without the phone's location service Android finds no devices, whatever the app may do. */
const LOCATION_IS_OFF = '扫描酒柜需要开启手机的位置信息(定位服务)；请先在手机设置中开启，再重新扫描';

/** From Android 12 on, scanning and connecting are run-time permissions. */
const nearbyPermissions =
  osIsAndroid && androidPermissions.apiLevel >= 31
    ? [PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN, PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT]
    : [];

const requestNearbyDevices = async () => {
  if (nearbyPermissions.length) await PermissionsAndroid.requestMultiple(nearbyPermissions);
};

/** Checked at each use: after a refusal the user may allow them in the settings. */
const isAllowed = async () =>
  (await Promise.all(nearbyPermissions.map(name => PermissionsAndroid.check(name)))).every(Boolean);

let opened: Promise<BleManager> | undefined;
/** The library hands out its old manager until that is destroyed. */
let closing: Promise<unknown> | undefined;

const withManager = async <Result>(use: (manager: BleManager) => Result) => {
  if (!opened) throw new Error('Bluetooth is closed');
  return use(await opened);
};

const subscribe = (start: (manager: BleManager) => { remove(): void }) => {
  const subscription = withManager(start);
  return { remove: () => void subscription.then(started => started.remove(), console.warn) };
};

export const bluetooth: Bluetooth = {
  open() {
    opened = Promise.all([requestNearbyDevices().catch(console.warn), closing]).then(() => new BleManager());
  },
  close() {
    if (opened) closing = withManager(manager => manager.destroy()).catch(console.warn);
    opened = undefined;
  },
  onState: listener => subscribe(manager => manager.onStateChange(listener, true)),
  enable: async () =>
    void (await withManager(async manager => {
      if (!(await isAllowed())) return;
      // From Android 12 on the library leaves it to the system's own question, and never shows that.
      if (androidPermissions.apiLevel < 31) await manager.enable();
      else await Linking.sendIntent('android.bluetooth.adapter.action.REQUEST_ENABLE');
    })),
  scan(services, { mode }, listener) {
    withManager(async manager =>
      (await isAllowed())
        ? manager.startDeviceScan(services, { scanMode: mode }, (error, device) =>
            listener(
              error?.errorCode === BleErrorCode.LocationServicesDisabled ? LOCATION_IS_OFF : error,
              device,
            ),
          )
        : listener(NOT_ALLOWED, null),
    ).catch(error => listener(error, null));
  },
  // It fails only when there is no scan to stop.
  stopScan: () => void withManager(manager => manager.stopDeviceScan()).catch(() => {}),
  connect: async (id, options) => withManager(manager => manager.connectToDevice(id, options)),
  discover: async id =>
    void (await withManager(manager => manager.discoverAllServicesAndCharacteristicsForDevice(id))),
  services: async id => withManager(manager => manager.servicesForDevice(id)),
  async characteristics(id, service) {
    const found = await withManager(manager => manager.characteristicsForDevice(id, service));
    return found.map(({ uuid, isNotifiable, isWritableWithResponse }) => ({
      uuid,
      notifiable: isNotifiable,
      writableWithResponse: isWritableWithResponse,
    }));
  },
  notify: (id, service, characteristic, listener) =>
    subscribe(manager =>
      manager.monitorCharacteristicForDevice(id, service, characteristic, (error, changed) =>
        listener(error, changed?.value ?? null),
      ),
    ),
  isConnected: async id => withManager(manager => manager.isDeviceConnected(id)),
  async write(id, service, characteristic, value) {
    await withManager(manager =>
      manager.writeCharacteristicWithResponseForDevice(id, service, characteristic, value),
    );
  },
  disconnect: async id => void (await withManager(manager => manager.cancelDeviceConnection(id))),
};
