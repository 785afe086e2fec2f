import { UrlUtil } from '@/config/UrlUtil';
import { createFormClient } from './httpClient';

const api = createFormClient(UrlUtil.getArtificialRecognitionWineBaseUrl());

/** People recognise what the machine could not. */
export const artificialRecognitionWineApi = {
  fromDataFetchRequest: (form: FormData) =>
    api.post<object>('/marvessanOpenWebService.asmx/WineLableUploadNew', form),
};
