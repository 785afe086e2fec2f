/** `returnCode` 1: recognised; 105: not; with any other, `returnMsg` is for the user. */
export interface LabelRecognition {
  returnCode: number;
  returnMsg?: string;
  returnData?: { id: string; imgid: string; status: number; year?: string };
}
