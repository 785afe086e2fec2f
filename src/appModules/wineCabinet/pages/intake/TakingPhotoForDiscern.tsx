import { CabinetCamera } from '@/appModules/cabinetShared/components/CabinetCamera';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { Photo } from '@/platform/photoCamera/types';
import { BarlessPage } from '../../components/BarlessPage';
import { DiscernBottomBar } from '../../components/cabinetComponents';
import { TakingPhotoTypes } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import { nextParams } from './intakeParams';

/** The camera of an intake. It replaces itself, so no later page returns to it. */
export default class TakingPhotoForDiscern extends AndroidBackComponent<
  CabinetPageProps<'TakingPhotoForDiscern'>
> {
  override render() {
    return (
      <BarlessPage>
        <CabinetCamera
          BottomBar={DiscernBottomBar}
          settingsText="请点击前往设置"
          onCancel={() => this.onBack()}
          onPhoto={this.onPhoto}
        />
      </BarlessPage>
    );
  }

  private onPhoto = ({ uri, width, height }: Photo) => {
    const { navigation, params } = this.props;
    const next = { ...nextParams(params), imageUri: uri };
    if (params.takingPhotoType === TakingPhotoTypes.WHOLE_BOTTLE)
      navigation.replace('SubmitWineInfo', { ...next, imageWidth: width, imageHeight: height });
    else navigation.replace('DiscernPhotoPreview', next);
  };
}
