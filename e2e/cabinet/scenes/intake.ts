import type { CabinetParams } from '@/appModules/wineCabinet/params';
import { wines } from '../../../standin/mall/seed/wines';
import { IMAGES } from '../../scenes/samples';
import type { Scenes } from '../../scenes/scene';

export const camera = { lens: 'known', permissions: { camera: 'granted' } } as const;
export const bottlePicture = `${IMAGES}/cutout/1001.png`;
const photo = `${IMAGES}/bottle/1001.png`;

const { guid: wineId, name, nameEn } = wines[0]!;
const wineList = [
  { wineId, name, nameEn, imagePath: bottlePicture, areas: '波尔多 波雅克', grapes: '赤霞珠、梅洛' },
  { wineId: 'unlisted', name: '云岚酒庄珍藏' },
];

export default {
  WineDiscernIndex: {
    params: { cabinetCode: 'A0B1C2D3E407', timestamp: '1700000000000', cabinetCiphertext: 'expired' },
  },
  TakingPhotoForDiscern: [
    { phone: camera, params: { bindType: 3 } },
    { name: 'refused', phone: { permissions: { camera: 'never' } }, params: { bindType: 3 } },
  ],
  DiscernPhotoPreview: {
    params: { bindType: 3, imageUri: photo },
    allow: { noWayBack: 'Its way back is the button "重拍".' },
  },
  DiscernResultList: [
    { params: { bindType: 3, wineList } },
    { name: 'year sheet', params: { bindType: 2, wineList }, steps: [{ tap: '云岚酒庄珍藏' }] },
  ],
  AllWinesOfSameChateau: { params: { bindType: 3, wineId }, steps: [{ waitFor: name }] },
  WineDiscernError: { params: { bindType: 2 } },
  SubmitWineInfo: [
    {
      params: {
        bindType: 3,
        imageUri: photo,
        imageWidth: 400,
        imageHeight: 400,
        isShowSorryTip: true,
      },
    },
    { name: 'smart label', params: { bindType: 2, imageUri: photo } },
  ],
  DiscernFinish: { params: { title: '资料提交成功', description: '酒款资料已录入，请将相应酒款存入酒柜。' } },
} satisfies Scenes<CabinetParams>;
