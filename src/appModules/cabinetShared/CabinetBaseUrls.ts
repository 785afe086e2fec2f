import { hostName } from '@/config/hosts';

export const CabinetBaseUrls = {
  PRODUCTION: `https://${hostName('cabinetApi', 'Pro')}:8443/api`,
  PRODUCTION_CS: `https://${hostName('cabinetApi', 'CS')}:8443/api`,
  DEVELOPMENT: `http://${hostName('cabinetApi', 'Test')}:8081/api`,
  TEST: `http://${hostName('cabinetApi', 'Test')}/api`,
};
