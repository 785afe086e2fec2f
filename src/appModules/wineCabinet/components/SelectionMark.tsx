import { Iconfont } from '@/components/ui/Iconfont';
import { Colors } from '../constants/CabinetColors';

export const SelectionMark = ({ isSelected }: { isSelected: boolean }) => (
  <Iconfont
    name={isSelected ? 'icon-ok' : 'icon-no-select'}
    size={20}
    color={isSelected ? Colors.gold : Colors.gray78}
  />
);
