import { ScrollView, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { ScreenProps } from '@/components/screen/Screen';
import { Text } from '@/components/ui/Text';
import type { RootState } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { AndroidBackComponent, ContentShowTextView, HKPage } from '../../hkKitBarrel';

const connector = connect((state: RootState) => state.hkRootStore.deliveryRulesStore);

type Props = ConnectedProps<typeof connector> & ScreenProps & { screenProps: SubAppScreenProps };

/** A route of both the shop's stack and the checkout's. */
class DeliveryNotesPage extends AndroidBackComponent<Props> {
  override render() {
    const rules = this.props.ResultData;
    return (
      <HKPage title="配送须知" status={rules?.psxz || rules?.bz ? 'ready' : 'empty'}>
        <ScrollView>
          <View style={styles.section}>
            <Text style={styles.title}>配送</Text>
            <ContentShowTextView dataArray={rules?.psxz} />
          </View>
          <View style={styles.section}>
            <Text style={styles.title}>备注</Text>
            <ContentShowTextView dataArray={rules?.bz} onPressColorText={this.showRemoteAreas} />
          </View>
        </ScrollView>
      </HKPage>
    );
  }

  private showRemoteAreas = () => {
    const { remoteAreasPic: images, screenProps } = this.props;
    if (images?.length) screenProps.homeNavigation.navigate('ImageShow', { images, imageIndex: 0 });
  };
}

export default connector(DeliveryNotesPage);

const styles = StyleSheet.create({
  section: { marginBottom: 10, padding: 15, backgroundColor: ColorInfo.white },
  title: { fontSize: 16, fontWeight: 'bold', color: ColorInfo.black3 },
});
