/*
 * Puts a shop's header, its content and the voice search together in one `Page`. The header's
 * microphone calls back here, the permission gate is asked, and the recognizer opens through its
 * ref if access is granted. Header and recognizer share the same navigation, product type and
 * default params.
 */
import { type ComponentProps, useRef } from 'react';
import {
  VoiceRecognizerModal,
  type VoiceRecognizerModalHandle,
} from '@/components/media/voiceSearch/VoiceRecognizerModal';
import { Page } from '@/components/screen/Page';
import { osIsIos } from '@/platform/os';
import { CommonStyle } from '@/theme/CommonStyle';
import { type MicrophoneResult, microphoneGate } from '@/utils/device/permissionGates';
import { ShopHead } from './ShopHead';

type PageProps = Pick<ComponentProps<typeof Page>, 'status' | 'onRetry' | 'bottomInset' | 'children'>;

interface Props extends PageProps {
  head: ComponentProps<typeof ShopHead>;
  onMicrophoneResult?: (result: MicrophoneResult) => void;
}

/** The page around a shop's list: header and voice search. */
export const ShopFrame = ({ head, onMicrophoneResult, ...page }: Props) => {
  const voice = useRef<VoiceRecognizerModalHandle>(null);
  // The result is reported whether or not access was granted, and before the recognizer opens. The
  // ref is null while no modal is mounted, hence the `?.`.
  const openVoiceRecognizerModal = async () => {
    const { isGranted, result } = await microphoneGate();
    onMicrophoneResult?.(result);
    if (isGranted) voice.current?.open();
  };
  const { customNavigate, productType, defaultParams } = head;
  return (
    <Page
      {...page}
      backgroundColor={CommonStyle.bggray}
      bar={<ShopHead {...head} openVoiceCallBack={openVoiceRecognizerModal} />}
      overlay={
        osIsIos && <VoiceRecognizerModal ref={voice} {...{ customNavigate, productType, defaultParams }} />
      }
    />
  );
};
