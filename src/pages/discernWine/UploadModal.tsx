import { useIsFocused } from '@/components/screen/PageContext';
import { RequestLoadingModal } from '@/components/ui/RequestLoadingModal';
import { Colors } from '@/theme/colors';

/** A native modal lies above every page, so it hides while its own is covered. */
export const UploadModal = (props: { visible: boolean; text: string; onCancel(): void }) => (
  <RequestLoadingModal
    visible={useIsFocused() && props.visible}
    overlayColor="transparent"
    loadingBgColor={Colors.MASK_75}
    loadingText={props.text}
    closeText="取消"
    onRequestCancel={props.onCancel}
  />
);
