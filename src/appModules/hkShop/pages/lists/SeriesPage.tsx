/*
 * Wraps a product page in an HKPage whose title opens and closes a drop-down menu of series. The
 * choice is controlled: the parent passes the chosen ids, and a press reports a new array through
 * onChoose, which comes back as a prop. The component itself holds just the open flag and the menu
 * handle.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { ColorInfo, getSaleProductTypeName, HKPage } from '../../hkKitBarrel';
import type { ConditionValue } from '../../store/filter/types';
import type { HKTopicCategory } from '../../store/home/types';
import { isSameCondition } from '../../utils/filterSelection';

/**
 * Stands for "no series chosen". It is recognised by object identity in choose, so the menu must
 * contain this very object and not a copy. Its id of -1 serves to find the ticked entry and is not
 * passed to onChoose.
 */
const ALL_SERIES = { id: -1, topicCategoryName: '全部系列' };
/**
 * Shared by the row style and the menu height, which is computed by counting rows; a row of
 * another height would make the menu too short or too tall.
 */
const ROW_HEIGHT = 40;

interface Props {
  channel: string;
  topics: HKTopicCategory[];
  /** The ids of the chosen series. Several count as none here: the filter strip shows those. */
  chosen: ConditionValue[];
  onChoose: (chosen: ConditionValue[]) => void;
  onBack: () => void;
  overlay: ReactNode;
  children: ReactNode;
}

/** A page whose title opens the menu of a channel's series. */
export const SeriesPage = ({ channel, topics, chosen, onChoose, children, ...page }: Props) => {
  // The menu takes the height of its rows up to two thirds of the window. In a window 900 high, 5
  // entries need 200 and get it, while 20 entries would need 800 and are held to 600, with the
  // rest reached by scrolling.
  const { height } = useWindowDimensions();
  const menu = useRef<ModalBoxHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Topics without an id are dropped, since the id is what a press reports; the non-null
  // assertions on id below rely on this.
  const entries: HKTopicCategory[] = [ALL_SERIES, ...topics.filter(topic => topic.id)];
  // With [7] the checked id is 7; with [] or [7, 9] it is -1, which ticks the entry for all
  // series.
  const checkedId = chosen.length === 1 ? chosen[0]! : ALL_SERIES.id;
  // Stays undefined when the chosen id is not among the topics, for instance while they are still
  // empty. No row is ticked then and the title falls back to the text for all series.
  const checked = entries.find(({ id }) => isSameCondition(id!, checkedId));

  // Moves the flag and the menu together. The onClosed handler also clears the flag, so the title
  // follows a close that did not start here.
  const showMenu = (shows: boolean) => {
    setIsOpen(shows);
    menu.current?.[shows ? 'open' : 'close']();
  };
  // Pressing the ticked entry returns early, so nothing is reported and the menu stays open.
  // Another entry replaces the whole choice: one id, or an empty array for all series.
  const choose = (entry: HKTopicCategory) => {
    if (entry === checked) return;
    onChoose(entry === ALL_SERIES ? [] : [entry.id!]);
    showMenu(false);
  };
  const text = checked?.topicCategoryName ?? ALL_SERIES.topicCategoryName;
  return (
    <HKPage
      {...page}
      title={{ type: 'CheckTitle', text, checking: isOpen, onPress: () => showMenu(!isOpen) }}
    >
      {children}
      <ModalBox
        ref={menu}
        position="top"
        style={{ height: Math.min(entries.length * ROW_HEIGHT, (height * 2) / 3) }}
        onClosed={() => setIsOpen(false)}
      >
        <ScrollView testID="seriesMenu">
          {entries.map((entry, index) => (
            <Button key={index} style={styles.row} guard="hk" onPress={() => choose(entry)}>
              <View style={styles.tick}>
                {entry === checked && <Iconfont name="icon-right-bold" size={14} color={ColorInfo.bgred} />}
              </View>
              <Text style={[styles.name, entry === checked && styles.checked]} numberOfLines={1}>
                {entry.topicCategoryName}
              </Text>
              <Text style={[styles.channel, entry === checked && styles.checked]}>
                （{entry.typeName || getSaleProductTypeName(channel)}）
              </Text>
            </Button>
          ))}
        </ScrollView>
      </ModalBox>
    </HKPage>
  );
};

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
  tick: { width: 36, alignItems: 'center' },
  name: { flex: 1, fontSize: 14, color: ColorInfo.black3 },
  channel: { fontSize: 12, color: ColorInfo.gray9 },
  checked: { color: ColorInfo.bgred },
});
