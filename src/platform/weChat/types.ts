/** Passed on as the server signed it. */
export interface WeChatPayRequest {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}

export interface MiniProgram {
  userName: string;
  path: string;
  /** 0 the released program, 1 its test build, 2 its preview. */
  type: number;
}

export interface WeChat {
  registerApp(appId: string): Promise<boolean>;
  isInstalled(): Promise<boolean>;
  /** Resolves when paid. Rejects with a text or {code, message}; code -2 means that the user cancelled. */
  pay(request: WeChatPayRequest): Promise<void>;
  /** Resolves when the mini program has been launched, whatever happens there. */
  launchMiniProgram(program: MiniProgram): Promise<void>;
}
