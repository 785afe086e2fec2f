import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { baseUrls } from '@/config/settings';
import { WebView } from '@/platform/webView';
import { AndroidBackComponent, ColorInfo, HKPage } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';

export default class UsageAgreement extends AndroidBackComponent<
  HKPageProps<'UsageAgreement'>,
  { hasFailed: boolean }
> {
  override state = { hasFailed: false };
  // The time keeps a cached copy from showing.
  private readonly url =
    `${baseUrls.hkSite}/staticfile/register/protocol/protocol_zh_cn.html?v=${Date.now()}`;

  override render() {
    return (
      <HKPage
        title={{ type: 'renderView', renderView: renderTitle }}
        headerLeft={null}
        headerRight={{ type: 'RightCloseButton', onPress: () => this.onBack() }}
        backgroundColor={ColorInfo.white}
        status={this.state.hasFailed ? 'failed' : 'ready'}
        onRetry={() => this.setState({ hasFailed: false })}
      >
        <WebView url={this.url} style={styles.page} onLoadError={() => this.setState({ hasFailed: true })} />
      </HKPage>
    );
  }
}

// Too long for the header's usual size.
const renderTitle = () => (
  <Text style={styles.title} numberOfLines={2}>
    澄醴阁香港商城用户注册协议
  </Text>
);

const styles = StyleSheet.create({ page: { flex: 1 }, title: { fontSize: 16, textAlign: 'center' } });
