import { UrlUtil } from '@/config/UrlUtil';
import { recognisedWine } from '@/navigation/linkRules';
import type { RootTarget } from '@/navigation/rootParams';
import type { MessageRecord } from '@/store/message/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { MessageType } from './MessageType';

/** A message's destination when no link rule matches. */
export const messageTarget = ({ Type, Url }: Pick<MessageRecord, 'Type' | 'Url'>): RootTarget | undefined => {
  if (ExtraUtil.isNullStr(Url) || Type === MessageType.ADVISER) return undefined;
  if (Type === MessageType.RECOGNITION) {
    const wine = recognisedWine(Url);
    return (
      wine && {
        routeName: 'WineRecognitionResultIndex',
        params: { ...wine, noYearShowNoCheckYearItem: true },
      }
    );
  }
  const baseUrl = Type === MessageType.ARTICLE ? UrlUtil.getWineKnowledgeBaseUrl() : UrlUtil.getAppBaseUrl();
  const url = ExtraUtil.isHttpStartUrl(Url) ? Url : `${baseUrl}${Url}`;
  return { routeName: 'WebViewPage', params: { url, title: '', showNavBar: true } };
};
