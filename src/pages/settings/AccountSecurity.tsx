import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import type { RootPageProps } from '@/navigation/rootParams';
import { CommonStyle } from '@/theme/CommonStyle';
import { accountWebPage, openForMember } from './memberPages';
import { SettingGroup, SettingRow } from './SettingRow';

const rows = [
  { title: '修改登录密码', page: accountWebPage('/user/changepassword', '修改密码') },
  { title: '绑定手机号', page: accountWebPage('/account/bindmobile', '绑定手机') },
  { title: '注销账户', page: accountWebPage('/account/CancelAccount', '注销账户') },
];

export default class AccountSecurity extends BasePage<RootPageProps<'AccountSecurity'>> {
  override render() {
    return (
      <Page title="账户与安全" backgroundColor={CommonStyle.bggray}>
        {rows.map(({ title, page }) => (
          <SettingGroup key={title}>
            <SettingRow title={title} onPress={() => openForMember(this.props.navigation, page)} />
          </SettingGroup>
        ))}
      </Page>
    );
  }
}
