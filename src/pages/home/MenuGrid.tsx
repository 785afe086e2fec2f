import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import eiffelTower from '@/img/appHome/ah-frmall.png';
import present from '@/img/appHome/ah-fuli.png';
import bauhinia from '@/img/appHome/ah-hkmall.png';
import airplane from '@/img/appHome/ah-kj.png';
import stall from '@/img/appHome/ah-pinpai.png';
import house from '@/img/appHome/ah-qiyee.png';
import cart from '@/img/appHome/cartfull.png';
import type { HomeMenuItemModel } from '@/store/mainPage/records';
import { type RootState, useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { setCookie } from '@/utils/device/cookies';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HomeNavigator } from './homeNavigator';
import { cellColors, entryFor } from './menuCell';

/** Bundled icons, by the name that the server gives. */
const localIcons: Record<string, ImageSourcePropType> = {
  cartfull: cart,
  'ah-kj': airplane,
  'ah-hkmall': bauhinia,
  'ah-pinpai': stall,
  'ah-qiyee': house,
  'ah-frmall': eiffelTower,
};

const selectOwnsCabinet = ({ accountIndexStore, WineCabinetRootStore }: RootState) =>
  accountIndexStore.LoginState && WineCabinetRootStore.BindCabinetStore.cabinetList.length > 0;

/** The menu of shops and services. */
export const MenuGrid = ({ nav }: { nav: HomeNavigator }) => {
  const menu = useAppSelector(({ mainPageStore }) => mainPageStore.MenuConfigV3);
  if (menu.length === 0) return null;
  return (
    <View style={styles.grid}>
      {menu.map((item, index) => (
        <Cell key={index} item={item} index={index} nav={nav} />
      ))}
    </View>
  );
};

/** A tenth of the window's width, which changes when a phone is folded. */
const useRem = () => useWindowDimensions().width / 10;

const Cell = ({ item, index, nav }: { item: HomeMenuItemModel; index: number; nav: HomeNavigator }) => {
  const unified = useAppSelector(({ mainPageStore }) => mainPageStore.menuConfigUnifiedStyle);
  const entry = entryFor(item, useAppSelector(selectOwnsCabinet));
  const { Text: label, BackgroundImageUrl, RightTopTipLogoUrl, TrackValue, PageName, PageParams } = entry;
  const colors = cellColors(entry, unified);
  const rem = useRem();

  const open = () => {
    if (!ExtraUtil.isNullStr(TrackValue)) setCookie(TrackValue, 'TrackValue');
    if (!ExtraUtil.isNullStr(PageName))
      nav.open(
        { routeName: PageName, params: PageParams ?? undefined },
        {
          traceRoute: 'menuListView/',
          location: index,
          remark: label,
        },
      );
  };
  return (
    <View style={styles.place}>
      <Button
        guard="main"
        style={[styles.cell, { paddingTop: 0.35 * rem, backgroundColor: colors.background }]}
        label={label}
        onPress={open}
      >
        {BackgroundImageUrl && ExtraUtil.isHttpStartUrl(BackgroundImageUrl) ? (
          <Picture source={BackgroundImageUrl} style={StyleSheet.absoluteFill} />
        ) : (
          <>
            <Icon entry={entry} />
            <Text
              numberOfLines={1}
              style={[
                { marginTop: 0.15 * rem, fontSize: 0.336 * rem, color: colors.label },
                unified?.itemTextStyle,
              ]}
            >
              {label}
            </Text>
          </>
        )}
        {!ExtraUtil.isNullStr(RightTopTipLogoUrl) && (
          <Picture
            source={RightTopTipLogoUrl}
            fit="contain"
            placeholderColor="transparent"
            style={styles.corner}
          />
        )}
      </Button>
    </View>
  );
};

const Icon = ({ entry }: { entry: HomeMenuItemModel }) => {
  const { IconText, IconTextColor, IconUrl, IconType = '', IconW, IconH } = entry;
  const rem = useRem();
  const height = 0.68 * rem;
  if (!ExtraUtil.isNullStr(IconText))
    return (
      <View style={[styles.icon, { height }]}>
        <Text style={[styles.iconText, { fontSize: 0.38 * rem, color: IconTextColor || CommonStyle.black3 }]}>
          {IconText}
        </Text>
      </View>
    );
  const source = ExtraUtil.isNullStr(IconUrl) ? (localIcons[IconType] ?? present) : withVersion(IconUrl);
  return (
    <Picture
      // A bundled picture is a URL in browsers and a number on phones.
      source={source as string | number}
      fit="contain"
      placeholderColor="transparent"
      style={[styles.icon, { height, aspectRatio: IconW && IconH ? IconW / IconH : 1 }]}
    />
  );
};

/** Bypasses the cache once per launch, so that changed icons show. */
const withVersion = (url: string) => (url.includes('?') ? url : `${url}?v=${startTime}`);
const startTime = Date.now();

const styles = StyleSheet.create({
  grid: {
    paddingLeft: 10,
    paddingRight: 6,
    paddingBottom: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  place: { width: '33.33%', paddingRight: 4, paddingBottom: 4 },
  cell: {
    aspectRatio: 1.6,
    borderRadius: 6,
    overflow: 'hidden',
    alignItems: 'center',
  },
  icon: { alignItems: 'center', justifyContent: 'center' },
  iconText: { fontWeight: 'bold' },
  corner: { position: 'absolute', top: 0, right: 0, width: 36, height: 36 },
});
