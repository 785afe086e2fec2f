import { androidPermissions } from '@/platform/androidPermissions';
import type { AndroidPermission } from '@/platform/androidPermissions/types';
import { nativeModules } from '@/platform/nativeModules';
import type { RNBridgeModule } from '@/platform/nativeModules/types';
import { osIsIos } from '@/platform/os';
import { NoticeUtil } from '../NoticeUtil';

const Permissions = {
  Camera: 'PERMISSIONS_CAMERA',
  Album: 'PERMISSIONS_ALBUM',
  Audio: 'PERMISSIONS_AUDIO',
  Notification: 'PERMISSIONS_NOTIFICATION',
  ACCESS_COARSE_LOCATION: 'ACCESS_COARSE_LOCATION',
  ACCESS_FINE_LOCATION: 'ACCESS_FINE_LOCATION',
} as const;
type Permission = (typeof Permissions)[keyof typeof Permissions];

const UNKNOWN = '不存在该权限';

interface Rationale {
  system: AndroidPermission;
  tipTitle: string;
  title: string;
}

/** The rationale shown on Android before the system dialog. */
const rationales: Partial<Record<Permission, Rationale>> = {
  [Permissions.Camera]: {
    system: 'CAMERA',
    tipTitle: '申请相机权限',
    title: '为了方便您使用拍照查酒、扫一扫等功能请允许"澄醴阁"使用相机权限',
  },
  [Permissions.Album]: {
    system: 'WRITE_EXTERNAL_STORAGE',
    tipTitle: '申请相册权限',
    title: '为了方便您使用相册中的图片进行查酒请允许"澄醴阁"使用相册权限',
  },
  [Permissions.ACCESS_COARSE_LOCATION]: {
    // Newer Androids find Bluetooth devices only with the fine location.
    system: androidPermissions.apiLevel <= 28 ? 'ACCESS_COARSE_LOCATION' : 'ACCESS_FINE_LOCATION',
    tipTitle: '申请位置权限',
    title: '为了方便您扫描出酒柜蓝牙请允许"澄醴阁"使用位置权限',
  },
  [Permissions.ACCESS_FINE_LOCATION]: {
    system: 'ACCESS_FINE_LOCATION',
    tipTitle: '申请位置权限',
    title: '为了方便您给酒柜配置Wi-Fi请允许"澄醴阁"使用位置权限',
  },
};

const android = {
  async checkPermission(permission: Permission): Promise<boolean> {
    if (permission === Permissions.Audio || permission === Permissions.Notification) return true;
    const system = rationales[permission]?.system;
    if (!system) throw UNKNOWN;
    return androidPermissions.check(system);
  },

  async requestPermission(permission: Permission): Promise<boolean> {
    if (permission === Permissions.Audio) return true;
    const entry = rationales[permission];
    if (!entry) throw UNKNOWN;
    return new Promise((resolve, reject) =>
      NoticeUtil.showDialog({
        tipTitle: entry.tipTitle,
        title: entry.title,
        cancelButtonText: '禁止',
        confirmButtonText: '允许',
        callbackCancel: () => resolve(false),
        callbackConfirm: () =>
          androidPermissions.request(entry.system).then(answer => resolve(answer === 'granted'), reject),
      }),
    );
  },
};

type HostCall = keyof {
  [Name in keyof RNBridgeModule as Name extends `${'check' | 'request'}${string}` ? Name : never]: true;
};

const checks: Partial<Record<Permission, HostCall>> = {
  [Permissions.Camera]: 'checkVideoAuthAction',
  [Permissions.Album]: 'checkPhotoAuthAction',
  [Permissions.Audio]: 'checkAudioAuthAction',
  [Permissions.Notification]: 'checkIsOpenNotification',
};
const requests: Partial<Record<Permission, HostCall>> = {
  [Permissions.Camera]: 'requestVideoAuthAction',
  [Permissions.Album]: 'requestPhotoAuthAction',
  [Permissions.Audio]: 'requestAudioAuthAction',
};

const callHost = async (call?: HostCall): Promise<number | string> => {
  const host = nativeModules.RNBridgeModule;
  if (!call || !host) throw UNKNOWN;
  return new Promise(resolve => host[call](resolve));
};

const ios = {
  checkPermission: async (permission: Permission) => String(await callHost(checks[permission])) === '1',
  /** For a request the host only returns a string. */
  requestPermission: async (permission: Permission) => (await callHost(requests[permission])) === '1',
};

/**
 * Both resolve to whether the permission is granted. If the user dismisses Android's rationale without
 * choosing, the promise never settles.
 */
export const PermissionUtil = { Permissions, ...(osIsIos ? ios : android) };
