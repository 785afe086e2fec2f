import { osIsIos } from '@/platform/os';
import { pickPhoto } from '@/platform/photoPicker';
import { leavingApp } from '@/utils/device/leavingApp';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';

const { Camera, Album } = PermissionUtil.Permissions;

/** Resolves the URI of a picture from the photo library. Without one, the user has been told why. */
export const choosePicture = async () => {
  if (!(await mayUseAlbum().catch(() => false))) return;
  leavingApp();
  const { didCancel, errorMessage, assets } = await pickPhoto({
    mediaType: 'photo',
    quality: 0.2,
    maxWidth: 1000,
    maxHeight: 1000,
  });
  if (didCancel) NoticeUtil.showToast({ text: '取消图片选择' });
  else if (errorMessage !== undefined) adviseSettings(`\nmsg=${errorMessage}`);
  return assets?.[0]?.uri;
};

const mayUseAlbum = async () => {
  if (!osIsIos)
    return (await PermissionUtil.checkPermission(Camera)) || PermissionUtil.requestPermission(Album);
  // iOS lists an app's photo setting only once the app has asked for it.
  const isGranted =
    (await PermissionUtil.checkPermission(Album)) || (await PermissionUtil.requestPermission(Album));
  if (!isGranted) adviseSettings();
  return isGranted;
};

const adviseSettings = (detail = '') =>
  NoticeUtil.showDialog({
    title: `请检查下:设置-澄醴阁-照片权限是否允许${detail}`,
    cancelButtonVisible: false,
    callbackConfirm: RNBridgeModuleUtil.gotoAppSetting,
  });
