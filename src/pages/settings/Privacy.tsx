import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { AppConfig } from '@/config/AppConfig';
import type { RootPageProps } from '@/navigation/rootParams';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { SettingGroup, SettingRow } from './SettingRow';

const ROW_HEIGHT = 52;

const mapState = ({ accountIndexStore }: RootState) => ({
  isEnable: accountIndexStore.PersonalRecommendIsEnable || 'true',
});
type Props = RootPageProps<'Privacy'> & ReturnType<typeof mapState>;

class Privacy extends BasePage<Props> {
  override render() {
    const { navigation, isEnable } = this.props;
    const recommendUrl = `${AppConfig.PersonalRecommendPrivacyPageUrl}&isEnable=${isEnable}`;
    return (
      <Page title="隐私" backgroundColor={CommonStyle.bggray}>
        <SettingGroup>
          <SettingRow
            title="系统权限管理"
            detail="授权APP使用的系统权限"
            height={ROW_HEIGHT}
            onPress={() => navigation.navigate('PermissionSetting')}
          />
          {this.renderDocument('个人信息保护说明', AppConfig.PersonalInfoProtectPrivacyPageUrl)}
          <SettingRow
            title="推荐管理"
            detail="管理个性化推荐内容的展示"
            height={ROW_HEIGHT}
            onPress={() => this.open('个性化内容推荐', recommendUrl, true)}
          />
          {this.renderDocument('个人信息第三方共享清单', AppConfig.PersonalInfoThirdSharePrivacyPageUrl)}
          {this.renderDocument('未成年人个人信息保护', AppConfig.ProtectionMinorsPrivacyPageUrl)}
        </SettingGroup>
        <SettingGroup>
          {this.renderDocument(AppConfig.PrivacyPageTitle, AppConfig.PrivacyPageUrl)}
        </SettingGroup>
      </Page>
    );
  }

  private renderDocument = (title: string, url: string) => (
    <SettingRow title={title} height={ROW_HEIGHT} onPress={() => this.open(title, url)} />
  );

  /** Guests may open every page, whatever `needLogin` says. */
  private open(title: string, url: string, needLogin = false) {
    this.props.navigation.navigate('WebViewPage', { url, title, showNavBar: true, needLogin });
  }
}

export default connect(mapState)(Privacy);
