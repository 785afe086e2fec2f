import type { CabinetTheme } from '@/appModules/cabinetShared/components/CabinetTheme';
import { Colors } from './CabinetColors';

export const cabinetTheme: CabinetTheme = {
  background: Colors.black,
  surface: Colors.black25,
  text: Colors.whiteD1,
  muted: Colors.gray78,
  accent: Colors.gold,
};
