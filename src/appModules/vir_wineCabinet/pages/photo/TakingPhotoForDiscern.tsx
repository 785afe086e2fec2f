import { createRef } from 'react';
import { CameraRefused } from '@/components/media/labelCamera/CameraRefused';
import { LabelCamera, type LabelCameraHandle } from '@/components/media/labelCamera/LabelCamera';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { osIsIos } from '@/platform/os';
import {
  CabinetAndroidBackComponent,
  DiscernBottomBar,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import type { VirCabinetPageProps } from '../../params';

export default class TakingPhotoForDiscern extends CabinetAndroidBackComponent<
  VirCabinetPageProps<'TakingPhotoForDiscern'>,
  { isTakingPhoto: boolean }
> {
  override state = { isTakingPhoto: false };
  private readonly camera = createRef<LabelCameraHandle>();

  override render() {
    return (
      <VirCabinetPage bar={<CustomStatusBar theme={themeSet.WHITE_THEME} />}>
        <LabelCamera
          ref={this.camera}
          featureName="拍摄酒款"
          notAuthorizedView={<CameraRefused buttonText={osIsIos ? '点击前往设置' : undefined} />}
        />
        <DiscernBottomBar
          buttonLeftVisible
          buttonLeftText="取消"
          onPressButtonLeft={this.goBack}
          isTakingPhoto={this.state.isTakingPhoto}
          onTakingPhoto={this.takePhoto}
        />
      </VirCabinetPage>
    );
  }

  private takePhoto = async () => {
    const camera = this.camera.current;
    if (!camera || this.state.isTakingPhoto || camera.dismissHelp()) return;
    this.setState({ isTakingPhoto: true });
    const photo = await camera.takePhoto();
    if (!this.mounted) return;
    this.setState({ isTakingPhoto: false });
    if (!photo) return;
    this.props.navigation.replace('SubmitWineInfo', {
      layerNumber: Number(this.props.params.layerNumber) || 1,
      imageUri: photo.uri,
      imageWidth: photo.width,
      imageHeight: photo.height,
    });
  };
}
