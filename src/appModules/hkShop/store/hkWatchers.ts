import { configWatchers } from './config/watchers';
import { homeWatchers } from './home/watchers';
import { mainlandLoginWatchers } from './mainlandLogin/watchers';
import { orderNumGroupWatchers } from './orderNumGroup/watchers';
import { sessionWatchers } from './session/watchers';

export const hkWatchers = [
  ...configWatchers,
  ...homeWatchers,
  ...mainlandLoginWatchers,
  ...orderNumGroupWatchers,
  ...sessionWatchers,
];
