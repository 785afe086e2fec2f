import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';

/** Explains how to allow the camera. A tap anywhere on it opens the app's system settings. */
export const CameraRefused = ({ buttonText }: { buttonText?: string }) => (
  <Button guard="main" style={styles.notice} onPress={RNBridgeModuleUtil.gotoAppSetting}>
    <Iconfont name="icon-tip-full" size={60} color={CommonStyle.black9} />
    <Text style={styles.line}>抱歉! 您没有允许“澄醴阁”访问相机</Text>
    <Text style={styles.line}>{'请前去"设置->澄醴阁->相机"允许'}</Text>
    {!!buttonText && <Text style={styles.button}>{buttonText}</Text>}
  </Button>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', padding: 20 },
  line: { marginTop: 12, fontSize: 15, color: CommonStyle.white },
  button: {
    marginTop: 24,
    paddingVertical: 10,
    paddingHorizontal: 22,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: CommonStyle.white,
    fontSize: 14,
    color: CommonStyle.white,
  },
});
