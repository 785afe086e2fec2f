import { showWarning } from '../../utils/cabinetNotices';
import { intakeContext } from '../intake/commitWine';

/** Shows a warning and returns false without a current cabinet or a user. */
export const canBindLabel = () => {
  const { cabinetId, userName } = intakeContext();
  const missing = [!cabinetId && '酒柜id', !userName && '用户名'].filter(Boolean).join('或');
  if (missing) showWarning(`抱歉！发生错误: ${missing}没有`);
  return !missing;
};
