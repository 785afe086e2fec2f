/** `img` is a PNG in Base64. */
export interface ImageCode {
  img?: string;
  codeSign?: string;
}

export interface ImageCodeCheck {
  code: string;
  codeSign: string | null;
  phoneNumber: string;
}

export interface OlderImageCode {
  imageCode?: string;
  validateCodeEncrypt?: string;
}

export interface OlderImageCodeCheck {
  validateCode: string;
  validateCodeEncrypt: string;
}
