import { RequestLoadingModal } from '@/components/ui/RequestLoadingModal';
import { CommonStyle } from '@/theme/CommonStyle';

export const UploadModal = (props: { visible: boolean; text: string; onCancel(): void }) => (
  <RequestLoadingModal
    visible={props.visible}
    overlayColor="transparent"
    loadingBgColor={CommonStyle.gray40}
    loadingText={props.text}
    closeText="取消"
    onRequestCancel={props.onCancel}
  />
);
