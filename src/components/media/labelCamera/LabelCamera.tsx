import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { osIsIos } from '@/platform/os';
import { PhotoCamera } from '@/platform/photoCamera';
import type { Photo, PhotoCameraHandle } from '@/platform/photoCamera/types';
import type { CameraState } from '@/platform/scanner/types';
import { CommonStyle } from '@/theme/CommonStyle';
import helpIcon from './images/btn_help_icon_normal.png';
import torchOffIcon from './images/btn_light_normal.png';
import torchOnIcon from './images/btn_light_open.png';
import framingGuide from './images/gryline.png';
import helpGuide from './images/gryredline.png';

const PHOTO_QUALITY = 0.2;

export interface LabelCameraHandle {
  /** Brings the framing guide back. Returns whether the help picture was shown. */
  dismissHelp(): boolean;
  /** Resolves undefined when the camera isn't ready, is busy, or fails. A photo switches the torch off. */
  takePhoto(): Promise<Photo | undefined>;
}

interface Props {
  ref?: Ref<LabelCameraHandle>;
  /** Named in Android's permission prompt. */
  featureName: string;
  /** Replaces the preview while the permission is missing; see `CameraRefused`. */
  notAuthorizedView: ReactNode;
}

/** The viewfinder for wine labels, with its framing guide, help and torch. The screen adds a `Shutter`. */
export const LabelCamera = ({ ref, featureName, notAuthorizedView }: Props) => {
  const camera = useRef<PhotoCameraHandle>(null);
  const isBusy = useRef(false);
  const [state, setState] = useState<CameraState>();
  const [torch, setTorch] = useState(false);
  const [showHelp, setShowHelp] = useState(false);

  useImperativeHandle(ref, () => ({
    dismissHelp() {
      setShowHelp(false);
      return showHelp;
    },
    async takePhoto() {
      if (isBusy.current || !camera.current?.isReady()) return;
      isBusy.current = true;
      const photo = await camera.current.takePicture({ quality: PHOTO_QUALITY }).catch(() => undefined);
      isBusy.current = false;
      if (photo) setTorch(false);
      return photo;
    },
  }));

  return (
    <View style={styles.camera}>
      <PhotoCamera
        ref={camera}
        active={useIsFocused()}
        torch={torch}
        permissionTexts={{ title: '权限申请', message: `【${featureName}】功能需要获取相机使用权限。` }}
        onStateChange={setState}
      />
      {state === 'refused' && <View style={styles.notice}>{notAuthorizedView}</View>}
      {state === 'no camera' && (
        <View style={styles.notice}>
          <Text style={styles.noticeText}>相机无法启动</Text>
        </View>
      )}
      {state === 'ready' && (
        <>
          <Button
            label={showHelp ? '关闭拍摄帮助' : '取景框'}
            guard="main"
            disabled={!showHelp}
            activeOpacity={1}
            style={StyleSheet.absoluteFill}
            onPress={() => setShowHelp(false)}
          >
            <Image source={showHelp ? helpGuide : framingGuide} resizeMode="stretch" style={styles.guide} />
          </Button>
          <Button
            label="拍摄帮助"
            guard="main"
            style={[styles.tool, styles.help]}
            onPress={() => setShowHelp(true)}
          >
            <Image source={helpIcon} style={styles.toolIcon} />
          </Button>
          <Button
            label={torch ? '关闭闪光灯' : '打开闪光灯'}
            guard="main"
            style={[styles.tool, styles.torch]}
            onPress={() => setTorch(!torch)}
          >
            <Image source={torch ? torchOnIcon : torchOffIcon} style={styles.toolIcon} />
          </Button>
        </>
      )}
    </View>
  );
};

const TOOL_PADDING = 8;
const toolSide = (osIsIos ? 40 : 45) - TOOL_PADDING;

const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden', backgroundColor: CommonStyle.black },
  guide: { width: '100%', height: '100%' },
  notice: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  noticeText: { fontSize: 15, color: CommonStyle.white },
  tool: { position: 'absolute', bottom: 60 - TOOL_PADDING, padding: TOOL_PADDING },
  help: { left: toolSide },
  torch: { right: toolSide },
  toolIcon: { width: 30, height: 30 },
});
