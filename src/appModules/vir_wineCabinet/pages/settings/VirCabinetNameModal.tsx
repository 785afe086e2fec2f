import { type RefObject, useState } from 'react';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { keyboard } from '@/platform/keyboard';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { BottomSheet } from '../../components/BottomSheet';
import { Card, FieldRow } from '../../components/formParts';

interface Props {
  box: RefObject<ModalBoxHandle | null>;
  /** The first text only: the sheet opens again with what was last typed. */
  cabinetName?: string | null;
  /** The sheet stays open until its owner closes it. */
  sureBtnCallBackFn: (name: string) => void;
}

export const VirCabinetNameModal = ({ box, cabinetName, sureBtnCallBackFn }: Props) => {
  const [name, setName] = useState(cabinetName ?? '');
  const confirm = () => {
    // It would cover the toast.
    keyboard.dismiss();
    if (ExtraUtil.isNullStr(name.trim()))
      NoticeUtil.showToast({ text: '请先输入酒柜名称', position: 'bottom' });
    else sureBtnCallBackFn(name);
  };
  return (
    <BottomSheet box={box} title="修改酒柜名称" heightShare={0.5} onConfirm={confirm}>
      <Card>
        <FieldRow placeholder="请输入酒柜名称" value={name} onChangeText={setName} />
      </Card>
    </BottomSheet>
  );
};
