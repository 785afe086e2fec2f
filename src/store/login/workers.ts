import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import type { loginActions, PasswordLogin, Register, SendSmsCode, SmsCodeLogin } from './actions';
import type { LoginSecrets } from './records';

/** The server's message when it rejects the request; '' for any other failure. */
const serverMessageOf = (body?: MainlandShopResult) =>
  (body && !body.ResultState && body.ResultMessage) || '';

/** A login without a token has failed. */
const reportLogin = (
  body: MainlandShopResult<LoginSecrets> | undefined,
  onSuccess?: (secrets: LoginSecrets) => void,
  onFail?: (message: string) => void,
  otherFailure = '',
) => {
  const secrets = dataOf(body);
  if (secrets?.Secret) safeCall(onSuccess, secrets);
  else safeCall(onFail, serverMessageOf(body) || otherFailure);
};

export function* logIn({ params }: Start<PasswordLogin | undefined>) {
  if (!params) return;
  const { userName, password, md5Code, callBackSuccessFn, callBackFailFn } = params;
  const { body } = yield* request(() => mainlandShopApi.login(userName, password, md5Code));
  reportLogin(body, callBackSuccessFn, callBackFailFn);
}

export function* sendSmsCode({ params }: Start<SendSmsCode | undefined>) {
  if (!params) return;
  const { body } = yield* request(() => mainlandShopApi.sendSmsCode(params.mobile, params.md5Code));
  if (body?.ResultState) safeCall(params.callBackSuccessFn, body.ResultData);
  else safeCall(params.callBackFailFn, serverMessageOf(body));
}

export function* logInBySmsCode({ params }: Start<SmsCodeLogin | undefined>) {
  if (!params) return;
  const { mobile, md5Code, smsCode, callBackSuccessFn, callBackFailFn } = params;
  const { body } = yield* request(() => mainlandShopApi.smsCodeLogin(mobile, md5Code, smsCode));
  reportLogin(body, callBackSuccessFn, callBackFailFn);
}

export function* register({ params }: Start<Register | undefined>) {
  if (!params) return;
  const { userName, md5Code, smsCode, callBackSuccessFn, callBackFailFn } = params;
  const { body } = yield* request(() => mainlandShopApi.register(userName, md5Code, smsCode));
  reportLogin(body, callBackSuccessFn, callBackFailFn, '注册失败!');
}

export function* logInByOneKey({
  params,
  callbackSuccess,
  callbackError,
}: ReturnType<typeof loginActions.oneKeyLoginStart>) {
  const { body } = yield* request(() => mainlandShopApi.oneKeyLogin(params));
  reportLogin(body, callbackSuccess, callbackError, '登录异常，请稍后再试');
}

export function* confirmScanningLogin({
  params,
  callbackSuccess,
  callbackError,
}: ReturnType<typeof loginActions.scanningLoginStart>) {
  const { body } = yield* request(() => mainlandShopApi.scanningLogin(params));
  if (body?.ResultState) safeCall(callbackSuccess, body.ResultData);
  else safeCall(callbackError, serverMessageOf(body) || (body ? '电脑端登录失败' : '网络异常，请稍后再试'));
}
