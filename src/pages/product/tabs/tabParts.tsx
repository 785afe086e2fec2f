import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductDetailSubTabBar } from '@/components/screen/bars/ProductDetailSubTabBar';
import { TabView } from '@/components/ui/TabView';
import { LoadStatus } from '../parts';

export const SubTabs = ({ children }: { children: ReactNode }) => (
  <TabView locked renderTabBar={bar => <ProductDetailSubTabBar {...bar} textStyle={styles.label} />}>
    {children}
  </TabView>
);

export const TabStatus = (props: ComponentProps<typeof LoadStatus>) => (
  <View style={{ paddingTop: useWindowDimensions().height / 3 - 30 }}>
    <LoadStatus {...props} />
  </View>
);

const styles = StyleSheet.create({ label: { fontSize: 14 } });
