import { RootV5 } from '@/app/RootV5';
import { startApp } from '@/platform/host';

startApp('RN_MarvessanApp', RootV5);
