import { StyleSheet, View } from 'react-native';
import { UrlUtil } from '@/config/UrlUtil';
import knowledge from '@/img/appHome/knowledge.jpg';
import labelPhoto from '@/img/appHome/labelPhoto.jpg';
import { useAppSelector } from '@/store/selectors';
import type { HomeNavigator } from './homeNavigator';
import { HomeTopTiles } from './widgets/HomeTopTiles';

const labelPhotoTile = {
  bottomLeftIconName: 'icon-camera-line',
  bottomRightText: '拍照查酒',
  defaultBackgroundImage: labelPhoto,
  defaultLinkUrl: `/paizhaochajiu?pagename=DiscernWineHome&pageparams=${JSON.stringify({ transitionSpec: { duration: 0 } })}`,
  defaultShowNavBar: true,
} as const;

const knowledgeTile = {
  bottomLeftIconName: 'icon-book-kn',
  bottomRightText: '红酒知识',
  defaultBackgroundImage: knowledge,
  defaultLinkUrl: UrlUtil.getWineKnowledgeIndexUrl(),
  defaultShowNavBar: false,
} as const;

/** The label recognition and wine knowledge tiles. */
export const EntryTiles = ({ nav }: { nav: HomeNavigator }) => {
  const mainPageStore = useAppSelector(state => state.mainPageStore);
  const tile = { customNavigate: nav.navigate, mainPageStore };
  return (
    <View style={styles.row}>
      <HomeTopTiles
        {...tile}
        location={0}
        data={mainPageStore.leftTopSwiperAdverts}
        viewConfig={labelPhotoTile}
      />
      <HomeTopTiles
        {...tile}
        location={1}
        data={mainPageStore.rightTopSwiperAdverts}
        viewConfig={knowledgeTile}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
});
