import { watch } from '@/store/kit/watch';
import { getHkLoginRandomStringStart, hkLoginWithMainlandStart } from './actions';
import { getHkLoginRandomString, hkLoginWithMainland } from './workers';

export const mainlandLoginWatchers = [
  watch(getHkLoginRandomStringStart, getHkLoginRandomString),
  watch(hkLoginWithMainlandStart, hkLoginWithMainland),
];
