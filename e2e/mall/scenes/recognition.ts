import type { RootParams } from '@/navigation/rootParams';
import { IMAGES, KNOWLEDGE, WINE_ID } from '../../scenes/samples';
import type { SceneOptions, Scenes } from '../../scenes/scene';

const camera = { permissions: { camera: 'granted' }, lens: 'known' } satisfies SceneOptions['phone'];
const params = { resId: WINE_ID, shareUrl: `${KNOWLEDGE}/wine/reco?id=${WINE_ID}` };

export default {
  DiscernWineHome: [
    { name: 'coupons', phone: camera },
    { name: 'help', who: 'guest', phone: camera, steps: [{ tap: '拍摄帮助' }] },
    { name: 'records', who: 'guest', phone: camera, steps: [{ tap: '记录' }] },
    { name: 'refused', who: 'guest', phone: { permissions: { camera: 'never' } } },
  ],
  DiscernWinePreview: {
    who: 'guest',
    phone: camera,
    via: [{ push: 'DiscernWineHome' }, { tap: '拍照' }],
    endsOn: 'WineRecognitionResultIndex',
  },
  DiscernWineFail: { params: { imageUri: `${IMAGES}/images/unknown-label.png` } },
  WineLabelSearchRecordList: [
    {},
    { name: 'editing', who: 'member', steps: [{ tap: '编辑' }, { tap: '全选' }] },
  ],
  WineRecognitionResultIndex: [
    { params },
    { name: 'scrolled', who: 'member', params, steps: [{ scroll: 1 }] },
    { name: 'vintages', who: 'member', params, steps: [{ tap: '全部年份' }] },
    { name: 'winery', who: 'member', params, steps: [{ tap: '资料' }, { tap: '酒庄酒款' }] },
    { name: 'grapes', who: 'member', params, steps: [{ tap: '资料' }, { tap: '酿酒葡萄' }] },
    { name: 'ratings', who: 'member', params, steps: [{ tap: '评价' }] },
  ],
  ScanningPage: { phone: { permissions: { camera: 'granted' } } },
} satisfies Scenes<RootParams>;
