import { idle } from '@/store/kit/watch';

export const discernWineSaga = () => ({
  discernWineListener: idle,
  getCouponsListener: idle,
  artificialRecognitionUploadListener: idle,
});
