import { bindActionCreators } from 'redux';
import type { AppMessageClick } from '@/constants/events';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import { store } from './store';

const actions = bindActionCreators(dataAnalyticsActions, store.dispatch);

export const onAppMessageClick = (click: AppMessageClick) => {
  const { accountIndexStore, appCoreStore } = store.getState();
  AnalyticsUtil.onAppMessageClick(
    actions,
    click.type,
    click.traceRoute,
    accountIndexStore.UserInfo.AccountId ?? '',
    click.location,
    click.remark,
    appCoreStore.clientId,
    click.clientSessionId || appCoreStore.clientSessionId,
  );
};
