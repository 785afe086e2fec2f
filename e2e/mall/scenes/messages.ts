import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  MessageListPage: { who: 'member', phone: { notifications: false } },
  MessageItemListPage: [
    { name: 'logistics', who: 'member', params: { Type: 0, Title: '交易物流' } },
    { name: 'offers', who: 'member', params: { Type: 1, Title: '优惠促销' } },
    { name: 'recognition', who: 'member', params: { Type: 3, Title: '人工识别' } },
    { name: 'points', who: 'member', params: { Type: 4, Title: '积分助手' } },
    { name: 'account', who: 'member', params: { Type: 5, Title: '账户通知' } },
    { name: 'articles', who: 'member', params: { Type: 6, Title: '好文推荐' } },
  ],
} satisfies Scenes<RootParams>;
