import type { MessageCategory, MessagePage } from '@/store/message/records';
import { initialState } from '@/store/message/reducer';
import { adviserPicture } from '../../pictures/addresses';
import { memberApi, refuse, shopApi } from '../../routing';
import { pageOf } from '../catalogue';
import type { Member } from '../seed/members';
import { adviser } from '../seed/messages';

const ADVISER = 2;

const messagesOf = (member: Member, type: number) => member.messages.filter(({ Type }) => Type === type);

/** The category with its newest message and unread count. */
const latest = (member: Member, kind: MessageCategory): MessageCategory => {
  const messages = messagesOf(member, kind.Type);
  return {
    ...kind,
    AccountId: member.AccountId,
    UnReadCount: messages.filter(({ IsRead }) => !IsRead).length,
    Description: messages[0]?.Title ?? '',
    Date: messages[0]?.Date ?? '',
  };
};

/** The adviser's category exists only for members who have a message in it. */
const adviserOf = (member: Member): MessageCategory[] => {
  const [newest] = messagesOf(member, ADVISER);
  if (!newest) return [];
  const kind = { Type: ADVISER, IconColor: '#ffffff', IconUrl: adviserPicture, Title: '专属品酒师' };
  return [
    {
      ...latest(member, { ...kind, AccountId: null, UnReadCount: 0, Description: '', Date: '' }),
      Description: newest.Description,
      ExclusiveKeFuText: adviser.name,
      Telephone: adviser.telephone,
    },
  ];
};

export default [
  shopApi('/Message/LatestOneMessage', ({ member }) => {
    const kinds = initialState.ListData;
    return member ? [...adviserOf(member), ...kinds.map(kind => latest(member, kind))] : kinds;
  }),

  memberApi<{ type: number | string; page: number; limit: number }>(
    '/Message/GetPageByType',
    ({ body: { type, page, limit }, member }): MessagePage => {
      const messages = messagesOf(member, Number(type));
      return { Data: pageOf(messages, page, limit), Total: messages.length };
    },
  ),

  /** -1 stands for every message. */
  memberApi<{ messageId: number }>('/Message/SetRead', ({ body: { messageId }, member }) => {
    const read = member.messages.filter(({ Id }) => messageId === -1 || Id === messageId);
    if (read.length === 0 && messageId !== -1) refuse('消息不存在');
    for (const message of read) message.IsRead = true;
  }),
];
