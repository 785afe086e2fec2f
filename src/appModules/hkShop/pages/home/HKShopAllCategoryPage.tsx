import { ScrollView } from 'react-native';
import { HKPage, HkAndroidBackComponent } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { HKCategoryPanel } from './HKCategoryPanel';

export default class HKShopAllCategoryPage extends HkAndroidBackComponent<
  HKPageProps<'HKShopAllCategoryPage'>
> {
  override render() {
    return (
      <HKPage title="更多频道" onBack={() => this.onBack()}>
        <ScrollView>
          <HKCategoryPanel navigation={this.props.navigation} isShowAll />
        </ScrollView>
      </HKPage>
    );
  }
}
