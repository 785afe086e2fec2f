import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomPanel } from '@/components/ui/BottomPanel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

export interface Info {
  title: string;
  content: string;
}

export interface ModelShowInfoHandle {
  open(info: Info): void;
}

/** Describes a critic or an awarding body. */
export const ModelShowInfo = ({ ref }: { ref: Ref<ModelShowInfoHandle> }) => {
  const sheet = useRef<ModalBoxHandle>(null);
  const [info, setInfo] = useState<Info>();
  useImperativeHandle(ref, () => ({
    open(next) {
      setInfo(next);
      sheet.current?.open();
    },
  }));
  return (
    <BottomPanel ref={sheet} title={info?.title || '标题'} style={styles.sheet}>
      <Text style={styles.content}>{info?.content || '暂无内容'}</Text>
    </BottomPanel>
  );
};

const styles = StyleSheet.create({
  sheet: { height: '40%' },
  content: { fontSize: 14, lineHeight: 22, color: CommonStyle.black6 },
});
