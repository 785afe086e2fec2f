import { osIsIos } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import { weChat } from '@/platform/weChat';
import { decodeText } from '@/utils/decodeText';
import { leavingApp } from '@/utils/device/leavingApp';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { weChatReady } from '@/utils/device/weChatReady';
import { Hepler } from '@/utils/Hepler';
import { NoticeUtil } from '@/utils/NoticeUtil';

/**
 * The values of "wxpath", "weburl" and "imgurl" aren't encoded and may contain "&" and "?": each ends at the
 * next known name.
 */
const rawValue = (link: string, name: string, next?: string) => {
  const start = link.indexOf(name);
  const end = next ? link.indexOf(next) : link.length + 1;
  return start >= 0 && start < end ? link.slice(start + name.length + 1, end - 1) : '';
};

const queryReader = (link: string) => {
  const query = link.slice(link.indexOf('?') + 1);
  return (name: string) => Hepler.GetUrlQueryString(query, name) ?? '';
};

export const openMiniProgram = async (link: string) => {
  if (!link.includes('wxappid')) return;
  const value = queryReader(link);
  leavingApp();
  const ready = await weChatReady(value('wxappid'), {
    notRegistered: '调起微信分享失败,向微信注册App失败!',
    notInstalled: '请先安装微信APP',
  });
  if (!ready) return;
  const program = { userName: value('wxuserName'), path: rawValue(link, 'wxpath') };
  weChat.launchMiniProgram({ ...program, type: Number(value('wxtype')) || 0 }).catch(reportError);
};

export const shareMiniProgram = (link: string) => {
  if (!link.includes('wxpath')) return;
  const value = queryReader(link);
  leavingApp();
  ShareUtil.shareByWeiXinMin(
    value('wxtype'),
    rawValue(link, 'wxpath'),
    decodeText(value('title')),
    decodeText(value('content')),
    rawValue(link, 'weburl', 'imgurl'),
    rawValue(link, 'imgurl', 'wxpath'),
    result => {
      if (osIsIos || result === 'success') NoticeUtil.showToast({ text: '分享成功' });
    },
  );
};
