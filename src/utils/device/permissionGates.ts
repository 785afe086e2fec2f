import { linking } from '@/platform/linking';
import { osIsIos } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import { NoticeUtil } from '../NoticeUtil';
import { leavingApp } from './leavingApp';
import { PermissionUtil } from './PermissionUtil';

const { Camera, Audio } = PermissionUtil.Permissions;

/** Await it before opening a camera page. It also resolves after a denial: those pages handle that themselves. */
export const cameraGate = async () => {
  const isGranted = await PermissionUtil.checkPermission(Camera).catch(() => true);
  if (isGranted) return;
  leavingApp();
  await PermissionUtil.requestPermission(Camera).catch(reportError);
};

export type MicrophoneResult = 'alreadyGranted' | 'granted' | 'denied' | 'failed';

/** Await it before a voice search. Without the permission it shows the way to the system settings. */
export const microphoneGate = async () => {
  const result = await requestMicrophone().catch((): MicrophoneResult => 'failed');
  const isGranted = result === 'alreadyGranted' || result === 'granted';
  if (!isGranted)
    NoticeUtil.showDialog({
      title: '若需语音葡萄酒搜索\n请先前往设置-开启麦克风权限',
      confirmButtonText: '去开启',
      callbackConfirm: () => {
        if (osIsIos) linking.openURL('app-settings:').catch(reportError);
      },
    });
  return { isGranted, result };
};

const requestMicrophone = async (): Promise<MicrophoneResult> => {
  if (await PermissionUtil.checkPermission(Audio)) return 'alreadyGranted';
  leavingApp();
  return (await PermissionUtil.requestPermission(Audio)) ? 'granted' : 'denied';
};
