import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../scenes/scene';

export default {
  Splash: { launch: 'old', requests: /ScreenAdvert/ },
  AppMainTabContainer: [
    { name: 'consent', launch: 'first', who: 'guest' },
    { name: 'after consent', launch: 'first', who: 'guest', steps: [{ tap: '同意' }] },
    { name: 'home', launch: 'recent' },
    {
      name: 'home feed',
      launch: 'recent',
      requests: /TopicCategory|mrjd|GetRecommend/i,
      steps: [{ scroll: 7 }],
    },
    {
      name: 'popup',
      launch: 'old',
      requests: /PopupAd|update_/,
      steps: [{ tap: '跳过' }, { waitFor: '关闭' }],
    },
    { name: 'points', via: [{ tab: '会员福利' }], endsOn: 'WebViewPage' },
    { name: 'cart', who: 'member', via: [{ tab: '购物车' }] },
    { name: 'member centre', via: [{ tab: '会员中心' }] },
    { name: 'tracking', who: 'member', before: [{ tab: '会员中心' }], via: [{ tap: '周师傅' }] },
  ],
} satisfies Scenes<RootParams>;
