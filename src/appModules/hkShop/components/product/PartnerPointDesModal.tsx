import { Component, createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { ColorInfo } from '@/theme/hkColors';
import { pointsParagraphs } from '../../data/memberTexts';
import { SheetHeader } from '../SheetHeader';

/** Explains how points are earned and spent. */
export class PartnerPointDesModal extends Component {
  private readonly sheet = createRef<ModalBoxHandle>();

  open = () => this.sheet.current?.open();
  close = () => this.sheet.current?.close();

  override render() {
    return (
      <ModalBox ref={this.sheet} position="bottom" style={styles.sheet}>
        <SheetHeader title="积分" guard="hk" onClose={this.close} />
        <ScrollView contentContainerStyle={styles.content}>
          {pointsParagraphs.map(text => (
            <Text key={text} style={styles.text}>
              {text}
            </Text>
          ))}
        </ScrollView>
      </ModalBox>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { height: '45%' },
  content: { padding: 15, paddingBottom: 15 + screen.bottomInset, gap: 10 },
  text: { fontSize: 14, lineHeight: 24, color: ColorInfo.black3 },
});
