import { idle } from '@/store/kit/watch';

export const fastDeliverySaga = () => ({ GetData_watcher: idle });
