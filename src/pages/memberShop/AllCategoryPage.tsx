/*
 * Wraps `CategoryPanel` in a scrolling page of its own, with `isShowAll` set so that the panel
 * uses its roomier cells and shows a message when it is empty.
 */
import { ScrollView } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { CommonStyle } from '@/theme/CommonStyle';
import { CategoryPanel } from './CategoryPanel';

export default class AllCategoryPage extends BasePage<RootPageProps<'AllCategoryPage'>> {
  private readonly nav = pageNavigator(this.props.navigation, 'AllCategoryPage/');

  /**
   * `Number` also accepts a product type that arrives as text. `flexGrow` lets short content fill
   * the screen's height.
   */
  override render() {
    return (
      <Page title="更多频道" backgroundColor={CommonStyle.bggray}>
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <CategoryPanel
            productType={Number(this.props.params.productType)}
            customNavigate={this.nav.navigate}
            isShowAll
          />
        </ScrollView>
      </Page>
    );
  }
}
