import { idle } from '@/store/kit/watch';

export const spellSaleSaga = () => ({ watcher_getSpellSaleProductList: idle });
