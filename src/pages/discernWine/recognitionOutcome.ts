import { UrlUtil } from '@/config/UrlUtil';
import type { RootParams } from '@/navigation/rootParams';
import type { LabelRecognition } from '@/store/discernWine/records';

const RECOGNISED = 1;
const NO_MATCH = 105;

type Outcome =
  | { kind: 'wine'; params: RootParams['WineRecognitionResultIndex'] }
  | { kind: 'noMatch' }
  | { kind: 'error'; message: string };

export const recognitionOutcome = ({ returnCode, returnMsg, returnData }: LabelRecognition): Outcome => {
  if (Number(returnCode) === NO_MATCH) return { kind: 'noMatch' };
  if (Number(returnCode) !== RECOGNISED || !returnData)
    return { kind: 'error', message: returnMsg || '识别失败' };
  const { id, imgid, status } = returnData;
  const year = returnData.year || '';
  const type = Number(status) === 1 ? 'a' : 'b';
  const query = `id=${encodeURIComponent(id)}&picname=${encodeURIComponent(imgid)}&type=${type}&isNewApp=1&year=${encodeURIComponent(year)}`;
  const shareUrl = `${UrlUtil.getWineKnowledgeBaseUrl()}/wine/reco?${query}`;
  return { kind: 'wine', params: { resId: id, shareUrl, year, noYearShowNoCheckYearItem: true } };
};
