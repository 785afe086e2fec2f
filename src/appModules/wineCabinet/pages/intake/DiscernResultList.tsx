import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { OutlineButton } from '../../components/OutlineButton';
import { RowSeparator } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import { BindType } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import type { CabinetPageProps } from '../../params';
import type { RecognisedWine } from '../../store/api/records';
import { CandidateRow } from './CandidateRow';
import { nextParams, photoParams } from './intakeParams';
import { intakeStyles } from './intakeStyles';
import { type ChoiceState, WineChoicePage } from './WineChoicePage';

/** The wines that the label may belong to. */
export default class DiscernResultList extends WineChoicePage<CabinetPageProps<'DiscernResultList'>> {
  override state: ChoiceState = {};
  private readonly next = nextParams(this.props.params);

  override render() {
    const { wineList } = this.props.params;
    return (
      <CabinetPage title="选择酒款" footer={this.renderFooter()} overlay={this.renderModals()}>
        <ScrollView>
          {Array.isArray(wineList) && wineList.filter(Boolean).map(this.renderWineItem)}
        </ScrollView>
      </CabinetPage>
    );
  }

  private renderWineItem = (wine: RecognisedWine, index: number) => (
    <Fragment key={index}>
      {index > 0 && <RowSeparator />}
      <CandidateRow
        {...this.rowProps(wine)}
        picture={wine.imagePath}
        alwaysShowsCaption
        details={{ 产区: wine.areas, 葡萄品种: wine.grapes }}
      >
        <OutlineButton
          small
          text="同酒庄其他酒款"
          style={styles.winery}
          onPress={() =>
            this.props.navigation.navigate('AllWinesOfSameChateau', { ...this.next, wineId: wine.wineId })
          }
        />
      </CandidateRow>
    </Fragment>
  );

  private renderFooter() {
    const { navigation, params } = this.props;
    if (params.bindType !== BindType.TAKEPHOTO)
      return (
        <View style={styles.footer}>
          <OutlineButton
            text="以上酒款均不是"
            onPress={() => navigation.navigate('WineDiscernError', this.next)}
          />
        </View>
      );
    return (
      <View style={styles.footer}>
        <Text style={styles.question}>以上酒款均不是？</Text>
        <View style={intakeStyles.buttons}>
          <OutlineButton
            text="重新拍照查酒"
            style={intakeStyles.half}
            onPress={() => navigation.replace('TakingPhotoForDiscern', this.next)}
          />
          <GoldButton
            text="自定义酒款资料"
            guard="main"
            style={intakeStyles.half}
            onPress={this.toCustomWine}
          />
        </View>
      </View>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.listen(EventNames.wc_WineBindFinish, () => this.props.navigation.goBack());
  }

  private toCustomWine = async () => {
    const photo = await photoParams(this.props.params.previewImageUri);
    if (this.mounted) this.props.navigation.navigate('SubmitWineInfo', { ...this.next, ...photo });
  };
}

const styles = StyleSheet.create({
  winery: { marginTop: 10 },
  footer: { gap: 12, paddingHorizontal: 20, paddingVertical: 15 },
  question: { fontSize: 14, color: Colors.gray888, textAlign: 'center' },
});
