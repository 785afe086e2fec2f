import { ScrollView } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import { Text } from '@/components/ui/Text';
import { eventBus } from '@/utils/eventBus';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { OutlineButton } from '../../components/OutlineButton';
import { SamplePhoto } from '../../components/SamplePhoto';
import { TakingPhotoTypes } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import sampleBottle from '../../images/sampleBottle.jpg';
import type { CabinetPageProps } from '../../params';
import { showConfirm } from '../../utils/cabinetNotices';
import { nextParams } from './intakeParams';
import { intakeStyles } from './intakeStyles';

/** The label wasn't recognised: asks for a photo of the whole bottle. */
export default class WineDiscernError extends AndroidBackComponent<CabinetPageProps<'WineDiscernError'>> {
  override render() {
    return (
      <CabinetPage title="未识别酒款资料" onBack={() => this.onBack()}>
        <ScrollView contentContainerStyle={intakeStyles.content}>
          <Text style={intakeStyles.heading}>抱歉，未识别到酒款资料</Text>
          <Text style={intakeStyles.text}>
            请按下面示例拍摄<Text style={intakeStyles.stress}>酒款全瓶图</Text>
            ，我们会根据您后续提供的酒款初步信息，进行<Text style={intakeStyles.stress}>智能辅助录入</Text>
            。待相关酒款资料完善后酒柜将自动更新展示。
          </Text>
          <SamplePhoto source={sampleBottle} widthShare={0.4} ratio={0.62} caption="拍摄示例" />
          <GoldButton text="拍摄酒款全瓶" guard="main" onPress={this.onTakePhoto} />
          <OutlineButton text="放弃" onPress={() => showConfirm('确定放弃补充酒款资料？', this.giveUp)} />
        </ScrollView>
      </CabinetPage>
    );
  }

  /** Back to the recognised wines, also when the intake was opened from outside. */
  override onBack() {
    goBackOrLeave({ ...this.props, params: undefined });
  }

  private onTakePhoto = () => {
    const { navigation, params } = this.props;
    navigation.replace('TakingPhotoForDiscern', {
      ...nextParams(params),
      takingPhotoType: TakingPhotoTypes.WHOLE_BOTTLE,
    });
  };

  private giveUp = () => {
    goBackOrLeave(this.props);
    if (this.props.params.isHomeNavigation) eventBus.emit(EventNames.wc_WineBindFinish, { isBack: true });
  };
}
