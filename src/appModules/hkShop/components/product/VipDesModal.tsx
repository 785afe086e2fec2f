import { Component, createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { screen } from '@/platform/screen';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { memberDocument } from '../../data/memberTexts';
import { SheetHeader } from '../SheetHeader';

/** Describes the member tiers, full screen. */
export class VipDesModal extends Component {
  override state = { html: '' };
  private readonly sheet = createRef<ModalBoxHandle>();

  open = (memberDescHtml?: string | null) => {
    this.setState({ html: ExtraUtil.isNullStr(memberDescHtml) ? memberDocument : memberDescHtml });
    this.sheet.current?.open();
  };
  close = () => this.sheet.current?.close();

  override render() {
    return (
      <ModalBox
        ref={this.sheet}
        position="bottom"
        coverScreen
        shieldsPage
        swipeToClose={false}
        style={styles.sheet}
      >
        <SheetHeader title="会员体系" onClose={this.close} />
        <ScrollView>
          <HtmlText html={this.state.html} style={styles.text} />
        </ScrollView>
      </ModalBox>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: screen.statusBarHeight, paddingBottom: 10 + screen.bottomInset },
  text: { fontSize: 14, lineHeight: 24 },
});
