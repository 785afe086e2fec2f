import { UrlUtil } from '@/config/UrlUtil';
import { createFormClient } from './httpClient';

const api = createFormClient(UrlUtil.getArtificialRecognitionWineBaseUrl());

/** Manual recognition of labels that the automatic service couldn't read. */
export const artificialRecognitionWineApi = {
  fromDataFetchRequest: (form: FormData) =>
    api.post<object>('/marvessanOpenWebService.asmx/WineLableUploadNew', form),
};
