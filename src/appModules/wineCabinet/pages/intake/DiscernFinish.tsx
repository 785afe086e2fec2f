import { StyleSheet, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { Colors } from '../../constants/CabinetColors';
import { IntakeEndPage } from './IntakeEndPage';
import { intakeStyles } from './intakeStyles';

export default class DiscernFinish extends IntakeEndPage<'DiscernFinish'> {
  override render() {
    const { title, description } = this.props.params;
    return (
      <CabinetPage title="提交成功" onBack={() => this.onBack()}>
        <View style={intakeStyles.content}>
          <Iconfont name="icon-ok" size={72} color={Colors.gold} style={styles.mark} />
          <Text style={intakeStyles.heading}>{String(title ?? '')}</Text>
          <Text style={styles.description}>{String(description ?? '')}</Text>
          <GoldButton text="确定" onPress={() => this.onBack()} />
        </View>
      </CabinetPage>
    );
  }
}

const styles = StyleSheet.create({
  mark: { marginTop: 60, textAlign: 'center' },
  description: { marginBottom: 20, fontSize: 14, lineHeight: 22, color: Colors.gray888, textAlign: 'center' },
});
