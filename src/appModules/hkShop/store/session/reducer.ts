import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { type LoginSubject, type SessionAction, setTokenActionTypes } from './actions';

interface UserLoginBaseInfo {
  loadDataStateCode: LoadDataStateCode;
  loginState: boolean;
  /** Empty while nobody is logged in. */
  ResultData: LoginSubject;
}

const loggedOut = (loadDataStateCode: LoadDataStateCode): UserLoginBaseInfo => ({
  loadDataStateCode,
  loginState: false,
  ResultData: {},
});

const initial = loggedOut(LoadDataStateCode.RefreshToGetMore);

export const UserLoginBaseInfoStore = (slice = initial, action: SessionAction): UserLoginBaseInfo => {
  switch (action.type) {
    case setTokenActionTypes.requsting:
      return loggedOut(LoadDataStateCode.LoadingData);
    case setTokenActionTypes.success:
      return action.params
        ? { loadDataStateCode: LoadDataStateCode.LoadSuccess, loginState: true, ResultData: action.params }
        : loggedOut(LoadDataStateCode.RefreshToGetMore);
    case setTokenActionTypes.changeUserInfo: {
      const { account } = slice.ResultData;
      if (!account || action.params.type !== 'email') return slice;
      return {
        ...slice,
        ResultData: { ...slice.ResultData, account: { ...account, email: action.params.value } },
      };
    }
    default:
      return slice;
  }
};
