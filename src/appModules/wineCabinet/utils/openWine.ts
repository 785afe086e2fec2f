import { NoticeUtil } from '@/utils/NoticeUtil';
import type { CabinetNavigation } from '../params';
import type { WineSummary } from '../store/api/records';

/** Opens a wine of the current cabinet. A bottle that the cabinet couldn't identify has no page. */
export const openWine = (
  navigation: Pick<CabinetNavigation, 'navigate'>,
  { productId, type, name, nameEn, picUrl }: WineSummary,
) => {
  if (!productId) return NoticeUtil.showNoticeToast({ type: 'warn', text: '无信息酒款' });
  navigation.navigate('CabinetProductInfo', { productId, type, name, nameEn, wineLogo: picUrl });
};
