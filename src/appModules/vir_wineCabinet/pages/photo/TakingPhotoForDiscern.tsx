import { CabinetCamera } from '@/appModules/cabinetShared/components/CabinetCamera';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { osIsIos } from '@/platform/os';
import type { Photo } from '@/platform/photoCamera/types';
import {
  CabinetAndroidBackComponent,
  DiscernBottomBar,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import type { VirCabinetPageProps } from '../../params';

export default class TakingPhotoForDiscern extends CabinetAndroidBackComponent<
  VirCabinetPageProps<'TakingPhotoForDiscern'>
> {
  override render() {
    return (
      <VirCabinetPage bar={<CustomStatusBar theme={themeSet.WHITE_THEME} />}>
        <CabinetCamera
          BottomBar={DiscernBottomBar}
          settingsText={osIsIos ? '点击前往设置' : undefined}
          onCancel={this.goBack}
          onPhoto={this.onPhoto}
        />
      </VirCabinetPage>
    );
  }

  private onPhoto = ({ uri, width, height }: Photo) =>
    this.props.navigation.replace('SubmitWineInfo', {
      layerNumber: Number(this.props.params.layerNumber) || 1,
      imageUri: uri,
      imageWidth: width,
      imageHeight: height,
    });
}
