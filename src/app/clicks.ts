import { bindActionCreators } from 'redux';
import type { MessageClickRecord } from '@/store/api/params';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import { store } from './store';

interface AppMessageClick extends Pick<MessageClickRecord, 'type' | 'location' | 'remark'> {
  /** The tags of page and control; without them the tap isn't reported. */
  traceRoute?: string;
  clientSessionId?: string;
}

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
