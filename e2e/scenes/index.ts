import type { RootParams } from '@/navigation/rootParams';
import { cabinetContainers, cabinetScenes } from '../cabinet/scenes';
import { hkContainer, hkScenes } from '../hk/scenes';
import account from '../mall/scenes/account';
import chineseWines from '../mall/scenes/chineseWines';
import fastDelivery from '../mall/scenes/fastDelivery';
import login from '../mall/scenes/login';
import media from '../mall/scenes/media';
import messages from '../mall/scenes/messages';
import product from '../mall/scenes/product';
import recognition from '../mall/scenes/recognition';
import search from '../mall/scenes/search';
import shops from '../mall/scenes/shops';
import videos from '../mall/scenes/videos';
import webPages from '../mall/scenes/webPages';
import shell from '../shell/scenes';
import { type Scene, stackScenes } from './scene';

const rootScenes = stackScenes<RootParams>()({
  shell,
  'mall/account': account,
  'mall/chineseWines': chineseWines,
  'mall/fastDelivery': fastDelivery,
  'mall/login': login,
  'mall/media': media,
  'mall/messages': messages,
  'mall/product': product,
  'mall/recognition': recognition,
  'mall/search': search,
  'mall/shops': shops,
  'mall/videos': videos,
  'mall/webPages': webPages,
  hk: hkContainer,
  cabinet: cabinetContainers,
});

export const scenes: Scene[] = [...rootScenes, ...hkScenes, ...cabinetScenes];
