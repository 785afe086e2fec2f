import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  MessageListPage: { who: 'member', phone: { notifications: false } },
  MessageItemListPage: [
    { name: 'logistics', who: 'member', params: { Type: 0, Title: '物流通知' } },
    { name: 'offers', who: 'member', params: { Type: 1, Title: '优惠活动' } },
    { name: 'recognition', who: 'member', params: { Type: 3, Title: '酒标识别' } },
    { name: 'points', who: 'member', params: { Type: 4, Title: '积分通知' } },
    { name: 'account', who: 'member', params: { Type: 5, Title: '账户通知' } },
    { name: 'articles', who: 'member', params: { Type: 6, Title: '每日精读' } },
  ],
} satisfies Scenes<RootParams>;
