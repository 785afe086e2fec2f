import type { ReactNode } from 'react';
import { Image, StyleSheet, type TextInputProps, useWindowDimensions, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput } from '@/components/ui/Text';
import { TextLink } from '@/components/ui/TextLink';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { ColorInfo } from '@/theme/hkColors';
import { Tick } from '../../components/Tick';
import { getHKImgsFile, imgsName } from '../../hkKitBarrel';

export const Field = ({ title, ...input }: TextInputProps & { title: string }) => (
  <View style={formStyles.row}>
    <Text style={[formStyles.text, input.multiline && styles.topTitle]}>{title}</Text>
    <TextInput
      aria-label={title}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={ColorInfo.grayb}
      {...input}
      style={[formStyles.text, styles.input]}
    />
  </View>
);

export const Arrow = () => <Iconfont name="icon-arrow-right" size={14} color={ColorInfo.gray9} />;

const STRIPE_WIDTH = 65;

/** The airmail border below an address. */
export const Stripe = () => (
  <View style={styles.stripe}>
    {Array.from({ length: Math.ceil(useWindowDimensions().width / STRIPE_WIDTH) }, (_, index) => (
      <Image key={index} source={getHKImgsFile(imgsName.bian_03)} resizeMode="stretch" style={styles.tile} />
    ))}
  </View>
);

/** A tick whose text holds links. */
export const Agreement = ({
  children,
  ...tick
}: {
  isChecked: boolean;
  onPress: () => void;
  children: ReactNode;
}) => (
  <View style={styles.agreement}>
    <Tick {...tick} label="同意协议" />
    <Text style={[formStyles.small, styles.terms]}>{children}</Text>
  </View>
);

export const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TextLink guard="hk" style={[formStyles.small, formStyles.red]} onPress={onPress}>
    {text}
  </TextLink>
);

const depositXieYiName = '澄醴阁香港商城售后保管服务协议';

export const StorageAgreementLink = ({ homeNavigation }: { homeNavigation: RootNavigation }) => (
  <Link
    text={`《${depositXieYiName}》`}
    onPress={() =>
      homeNavigation.navigate('WebViewPage', {
        url: `${UrlUtil.getHKShopBaseUrl()}/agreement/depositAgreement.html?v=${Date.now()}`,
        title: depositXieYiName,
        showNavBar: true,
      })
    }
  />
);

export const formStyles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: ColorInfo.white },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: ColorInfo.bgf1f2f3,
  },
  fill: { flex: 1 },
  text: { fontSize: 14, color: ColorInfo.black3 },
  small: { fontSize: 12, lineHeight: 18, color: ColorInfo.gray6 },
  red: { color: ColorInfo.bgred },
  hint: { paddingHorizontal: 12, marginBottom: 10, fontSize: 12, color: ColorInfo.bgred },
});

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, paddingVertical: 10 },
  topTitle: { alignSelf: 'flex-start', marginTop: 10 },
  stripe: { flexDirection: 'row', overflow: 'hidden' },
  tile: { width: STRIPE_WIDTH, height: 3 },
  agreement: { flexDirection: 'row', alignItems: 'center' },
  terms: { flex: 1, paddingVertical: 8, paddingRight: 12, marginLeft: -2 },
});
