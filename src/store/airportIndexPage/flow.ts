import { idle } from '@/store/kit/watch';

export const airportIndexPageProductList = () => ({ watcher: idle, watcher_getAirportAdverts: idle });
