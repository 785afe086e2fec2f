import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import type { HKSaleProduct } from '../../../store/product/types';
import { Card, sectionStyles } from './sectionParts';

/** A row shows only when all its cells have a value. */
export const HKProductWineInfo = ({ data }: { data: HKSaleProduct }) => {
  const rows = [
    { 类型: data.category, 容量: data.capacity },
    { 适饮温度: data.drinkingTemperature, 酒庄: data.chateau?.name },
    { 级别: data.rank },
    { 产区: data.areaStr },
    { 葡萄品种: data.grapeStr },
  ].filter(row => Object.values(row).every(Boolean));
  if (!rows.length) return null;
  return (
    <Card>
      {rows.map((row, index) => (
        <View key={index} style={[styles.row, index < rows.length - 1 && sectionStyles.ruled]}>
          {Object.entries(row).map(([title, value]) => (
            <View key={title} style={[styles.row, styles.fill]}>
              <Text style={[sectionStyles.label, styles.title]}>{title}</Text>
              <Text style={[sectionStyles.text, styles.fill]} numberOfLines={1}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </Card>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, fill: { flex: 1 }, title: { width: 58 } });
