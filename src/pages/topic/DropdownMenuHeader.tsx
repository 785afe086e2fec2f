import { type ReactNode, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { BAR_HEIGHT, BackButton, NavigationBar, SearchButton } from '@/pages/memberShop/NavigationBar';
import type { SeriesMenuItem } from '@/store/category/seriesMenu';
import { CommonStyle } from '@/theme/CommonStyle';
import check from './images/check.png';

interface Props {
  entries: SeriesMenuItem[];
  /** The entry that is chosen at first. */
  selectedIndex: number;
  /** Shows a fixed title instead of the menu. */
  showWhiteWine: boolean;
  onSelectMenu: (entry: SeriesMenuItem) => void;
  onBack: () => void;
  onSearch: () => void;
  /** The page's body, which the open menu covers. */
  children: ReactNode;
}

const ROW_HEIGHT = 43;

/** A top bar whose title opens the list of a shop's series. */
export const DropdownMenuHeader = ({ entries, showWhiteWine, ...props }: Props) => {
  const maxRows = Math.floor((0.8 * (useWindowDimensions().height - 80)) / ROW_HEIGHT);
  const menu = useRef<ModalBoxHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [selectedIndex, setSelectedIndex] = useState(props.selectedIndex);
  const color = isOpen ? CommonStyle.bgred : CommonStyle.black;

  const setMenu = (opens: boolean) => {
    setIsOpen(opens);
    if (opens) menu.current?.open();
    else menu.current?.close();
  };
  const choose = (entry: SeriesMenuItem, index: number) => {
    setSelectedIndex(index);
    setMenu(false);
    props.onSelectMenu(entry);
  };

  const renderTitle = () =>
    showWhiteWine || entries.length === 0 ? (
      <Text style={styles.title}>{showWhiteWine ? '白葡萄酒专区' : '全部系列'}</Text>
    ) : (
      <Button style={styles.label} aria-expanded={isOpen} onPress={() => setMenu(!isOpen)}>
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {entries[selectedIndex]?.title}
        </Text>
        <Iconfont name={isOpen ? 'icon-arrow-up-small' : 'icon-arrow-down-small'} size={14} color={color} />
      </Button>
    );

  return (
    <>
      <NavigationBar
        leftItem={() => <BackButton onPress={props.onBack} />}
        titleItem={renderTitle}
        rightItem={() => <SearchButton onPress={props.onSearch} />}
      />
      <View style={styles.body}>
        {props.children}
        <ModalBox
          ref={menu}
          position="top"
          onClosed={() => setIsOpen(false)}
          style={{ height: ROW_HEIGHT * Math.min(entries.length, maxRows) }}
        >
          <ScrollView role="menu">
            {entries.map((entry, index) => {
              const isSelected = index === selectedIndex;
              return (
                <Button key={index} role="menuitem" style={styles.row} onPress={() => choose(entry, index)}>
                  <View style={styles.mark}>
                    {isSelected && <Image source={check} style={styles.check} />}
                  </View>
                  <Text numberOfLines={1} style={[styles.entry, isSelected && styles.red]}>
                    {entry.title}
                  </Text>
                  <Text style={[styles.subtitle, isSelected && styles.red]}>{entry.subtitle}</Text>
                </Button>
              );
            })}
          </ScrollView>
        </ModalBox>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  label: { height: BAR_HEIGHT, flexShrink: 1, gap: 3, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16 },
  body: { flex: 1 },
  row: {
    height: ROW_HEIGHT,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: CommonStyle.grayEEE,
  },
  mark: { width: 34, alignItems: 'center' },
  check: { width: 18, height: 12 },
  entry: { flex: 1, fontSize: 14 },
  subtitle: { fontSize: 12, color: CommonStyle.black9 },
  red: { color: CommonStyle.bgred },
});
