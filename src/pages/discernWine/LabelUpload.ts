import type { UploadCallbacks } from '@/store/discernWine/actions';
import { CompressionError, signedLabelForm } from '@/utils/device/photoForm';

/** 'start' is an exception between the compression and the request. */
export type UploadFailure = 'compression' | 'start' | 'request';

interface Options<Reply> {
  send(form: FormData, callbacks: UploadCallbacks<Reply>): void;
  cancelRequest(): void;
  onSuccess(reply: Reply): void;
  onFailure(failure: UploadFailure): void;
}

/** One screen's photo upload, from compression to response. Each attempt reports once, a cancelled one never. */
export class LabelUpload<Reply> {
  private attempt?: object;

  constructor(private readonly options: Options<Reply>) {}

  async start(uri: string, fields: Record<string, string>) {
    this.cancel();
    const attempt = (this.attempt = {});
    const finish = (report: () => void) => {
      if (this.attempt !== attempt) return;
      this.attempt = undefined;
      report();
    };
    const { send, onSuccess, onFailure } = this.options;
    try {
      const form = await signedLabelForm(uri, fields);
      if (this.attempt !== attempt) return;
      send(form, {
        callBackSuccessFn: reply => finish(() => onSuccess(reply)),
        callBackFailFn: () => finish(() => onFailure('request')),
      });
    } catch (error) {
      finish(() => onFailure(error instanceof CompressionError ? 'compression' : 'start'));
    }
  }

  cancel = () => {
    if (!this.attempt) return;
    this.attempt = undefined;
    this.options.cancelRequest();
  };
}
