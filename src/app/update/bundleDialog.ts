/** The metadata that the update service sends with a bundle. */
interface HotUpdateMetaInfo {
  /** Misspelt, but the update service sends this name. */
  showUpateAlert?: boolean;
  forceUpdate?: boolean;
  title?: string;
  content?: string;
  updateMessage?: string;
}

const choices =
  '1、立即重启：立即体验最新的功能和服务;\n2、下次启动：在下一次启动应用时才能体验最新的功能和服务。';

/** The dialog for a downloaded bundle; undefined when it just starts with the next launch. */
export const bundleDialog = (metaInfo?: string) => {
  const info = readMetaInfo(metaInfo);
  if (!info?.showUpateAlert) return undefined;
  const isForced = !!info.forceUpdate;
  return {
    title: info.title || '澄醴阁APP资源包已更新',
    content:
      info.content ||
      (isForced
        ? '澄醴阁APP最新资源包已经下载完成，您需要立即重启才可以体验最新的功能和服务。'
        : '澄醴阁APP最新资源包已经下载完成，您可以进行以下选择：'),
    subContent: info.updateMessage || (isForced ? '' : choices),
    /** The dialog can't be dismissed without a restart. */
    isForced,
  };
};

const readMetaInfo = (text?: string): HotUpdateMetaInfo | undefined => {
  try {
    return JSON.parse(text || 'null') ?? undefined;
  } catch {
    return undefined;
  }
};
