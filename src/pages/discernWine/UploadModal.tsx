import { useIsFocused } from '@/components/screen/PageContext';
import { RequestLoadingModal } from '@/components/ui/RequestLoadingModal';
import { CommonStyle } from '@/theme/CommonStyle';

/** A native modal lies above every page, so it hides while its own is covered. */
export const UploadModal = (props: { visible: boolean; text: string; onCancel(): void }) => (
  <RequestLoadingModal
    visible={useIsFocused() && props.visible}
    overlayColor="transparent"
    loadingBgColor={CommonStyle.gray40}
    loadingText={props.text}
    closeText="取消"
    onRequestCancel={props.onCancel}
  />
);
