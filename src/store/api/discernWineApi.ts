import { UrlUtil } from '@/config/UrlUtil';
import type { LabelRecognition } from '@/store/discernWine/records';
import { createFormClient, hideLoadingWithoutNetwork } from './httpClient';

const api = createFormClient(UrlUtil.getDiscernWineBaseUrl());
hideLoadingWithoutNetwork(api);

/** Recognises a wine by the photo of its label. */
export const discernWineApi = {
  fromDataFetchRequest: (form: FormData) => api.post<LabelRecognition>('/Common_Api/search', form),
};
