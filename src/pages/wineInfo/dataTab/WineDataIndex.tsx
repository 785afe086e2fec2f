import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { type TabBarProps, TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import type { WineArticle, WineRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { defaultValue } from '../defaultValue';
import { Article, Chips } from './parts';
import { WineryInfoView } from './WineryInfoView';
import type { WineryWineLinks } from './WineryWineList';

/** Where a wine comes from: winery, region and grapes, as far as they are known. */
export const WineDataIndex = ({
  dataBase,
  ...links
}: WineryWineLinks & { dataBase: Partial<WineRecord> }) => {
  const { Chateau, Area, GrapeVarietys } = dataBase;
  if (!Chateau && !Area && !GrapeVarietys?.length)
    return <EmptyState text={defaultValue.sourceItemContent} />;
  return (
    <TabView renderTabBar={bar => <DataSubTabBar {...bar} />}>
      {!!Chateau && (
        <TabPage tabLabel="酒庄">
          <WineryInfoView winery={Chateau} {...links} />
        </TabPage>
      )}
      {!!Area && (
        <TabPage tabLabel="产区">
          <Article article={Area} />
        </TabPage>
      )}
      {!!GrapeVarietys?.length && (
        <TabPage tabLabel="酿酒葡萄">
          <GrapeInfoView grapes={GrapeVarietys} />
        </TabPage>
      )}
    </TabView>
  );
};

const GrapeInfoView = ({ grapes }: { grapes: WineArticle[] }) => {
  const [shown, setShown] = useState(0);
  const labels = grapes.map(({ ChineseName }) => ChineseName || defaultValue.name);
  return (
    <Article
      article={grapes[shown]!}
      chips={<Chips labels={labels} selected={shown} onSelect={setShown} />}
    />
  );
};

const DataSubTabBar = ({ tabs, activeTab, goToPage }: TabBarProps) => (
  <View style={styles.bar}>
    {tabs.map((label, index) => (
      <Button
        key={label}
        role="tab"
        aria-selected={index === activeTab}
        style={styles.tab}
        onPress={() => goToPage(index)}
      >
        <View style={index > 0 && styles.separated}>
          <Text style={[styles.label, index === activeTab && styles.active]}>{label}</Text>
        </View>
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 42, flexDirection: 'row', backgroundColor: CommonStyle.white },
  tab: { flex: 1, justifyContent: 'center' },
  separated: { borderLeftWidth: 1, borderLeftColor: CommonStyle.lineColor },
  label: { fontSize: 14, textAlign: 'center', color: CommonStyle.black3 },
  active: { color: CommonStyle.bgred },
});
