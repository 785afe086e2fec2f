import { createRef } from 'react';
import { CameraRefused } from '@/components/media/labelCamera/CameraRefused';
import { LabelCamera, type LabelCameraHandle } from '@/components/media/labelCamera/LabelCamera';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { appState } from '@/platform/appState';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { BarlessPage } from '../../components/BarlessPage';
import { DiscernBottomBar } from '../../components/cabinetComponents';
import { TakingPhotoTypes } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import { nextParams } from './intakeParams';

/** The camera of an intake. It replaces itself, so no later page returns to it. */
export default class TakingPhotoForDiscern extends AndroidBackComponent<
  CabinetPageProps<'TakingPhotoForDiscern'>,
  { isTakingPhoto: boolean }
> {
  override state = { isTakingPhoto: false };
  private readonly camera = createRef<LabelCameraHandle>();
  private mayUseCamera = false;

  override render() {
    return (
      <BarlessPage>
        <LabelCamera
          ref={this.camera}
          featureName="拍摄酒款"
          notAuthorizedView={<CameraRefused buttonText="请点击前往设置" />}
        />
        <DiscernBottomBar
          buttonLeftVisible
          buttonLeftText="取消"
          onPressButtonLeft={() => this.onBack()}
          isTakingPhoto={this.state.isTakingPhoto}
          onTakingPhoto={this.onTakePhoto}
        />
      </BarlessPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.onFocus(this.checkPermission);
    this.keep(appState.onChange(state => state === 'active' && this.reopenIfAllowed()));
  }

  private checkPermission = async () => {
    this.mayUseCamera = await PermissionUtil.checkPermission(PermissionUtil.Permissions.Camera).catch(
      () => false,
    );
  };

  /** The user may have allowed the camera in the settings; only a fresh page gets a preview. */
  private async reopenIfAllowed() {
    const { navigation, params } = this.props;
    const wasAllowed = this.mayUseCamera;
    await this.checkPermission();
    if (this.mayUseCamera && !wasAllowed && !this.state.isTakingPhoto)
      navigation.replace('TakingPhotoForDiscern', {
        ...nextParams(params),
        takingPhotoType: params.takingPhotoType,
      });
  }

  private onTakePhoto = async () => {
    const { navigation, params } = this.props;
    if (this.state.isTakingPhoto || this.camera.current?.dismissHelp()) return;
    this.setState({ isTakingPhoto: true });
    const photo = await this.camera.current?.takePhoto();
    this.setState({ isTakingPhoto: false });
    if (!photo) return;
    const next = { ...nextParams(params), imageUri: photo.uri };
    if (params.takingPhotoType === TakingPhotoTypes.WHOLE_BOTTLE)
      navigation.replace('SubmitWineInfo', { ...next, imageWidth: photo.width, imageHeight: photo.height });
    else navigation.replace('DiscernPhotoPreview', next);
  };
}
