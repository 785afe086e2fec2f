export const discernWineStore = (slice: object = {}) => slice;
export const artificialRecognitionUploadStore = (slice: object = {}) => slice;
