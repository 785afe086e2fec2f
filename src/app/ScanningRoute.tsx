import { CabinetBindUtil } from '@/appModules/wineCabinet/utils/CabinetBindUtil';
import type { RootPageProps } from '@/navigation/rootParams';
import ScanningPage from '@/pages/scanning/ScanningPage';

/** The scanner with the cabinet app's binding code. Both load when it first opens. */
export default function ScanningRoute(props: RootPageProps<'ScanningPage'>) {
  return <ScanningPage {...props} cabinets={CabinetBindUtil} />;
}
