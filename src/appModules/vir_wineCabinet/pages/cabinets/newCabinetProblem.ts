import { ExtraUtil } from '@/utils/ExtraUtil';

const MAX_LAYERS = 20;

/** The validation error for a new cabinet, if any. `layers` holds digits only. */
export const newCabinetProblem = (name: string, layers: string) => {
  if (ExtraUtil.isNullStr(name.trim())) return '请输入酒柜名称';
  if (layers === '') return '酒柜层数不能为空';
  if (Number(layers) <= 0) return '酒柜层数必须大于0';
  if (Number(layers) > MAX_LAYERS) return `酒柜层数不能大于${MAX_LAYERS}`;
};
