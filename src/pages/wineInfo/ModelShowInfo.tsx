import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { InfoSheet } from './InfoSheet';

export interface Info {
  title: string;
  content: string;
}

export interface ModelShowInfoHandle {
  open(info: Info): void;
}

/** Tells who a critic or an awarding body is. */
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
    <InfoSheet ref={sheet} title={info?.title || '标题'} onClose={() => sheet.current?.close()}>
      <Text style={styles.content}>{info?.content || '暂无内容'}</Text>
    </InfoSheet>
  );
};

const styles = StyleSheet.create({
  content: { padding: 15, fontSize: 14, lineHeight: 22, color: CommonStyle.black6 },
});
