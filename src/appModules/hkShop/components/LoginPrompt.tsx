import { StyleSheet, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import type { HKNavigation } from '../hkParams';

/** Stands in for a customer's own data while nobody is logged in. */
export const LoginPrompt = ({ navigation }: { navigation: HKNavigation }) => (
  <View style={styles.prompt}>
    <Iconfont name="icon-prompt" size={64} color={ColorInfo.gray80} />
    <Text style={styles.text}>请先登录</Text>
    <LoadingButton text="登录" guard="hk" onPress={() => navigation.navigate('Login')} />
  </View>
);

const styles = StyleSheet.create({
  prompt: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { fontSize: 16, color: ColorInfo.gray6 },
});
