import type { AppUpdateInfoFile } from '@/store/appCore/actions';

const DEFAULT_CONTENT = '酒柜模块功能进行了更新，为获得更好的使用体验，请前往AppStore更新。';

/** The cabinet's update file follows the app's rules, but names its latest version in other fields. */
export const asAppUpdateFile = (file: AppUpdateInfoFile): AppUpdateInfoFile => ({
  ...file,
  serverVersionSub: file.serverVersion,
  serverVersionCodeSub: file.serverVersionCode,
  content: file.content || DEFAULT_CONTENT,
  specificVersionContent: file.specificVersionContent || DEFAULT_CONTENT,
});
