import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FailedState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { type TabBarProps, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import type { addressActions } from '@/store/address/actions';
import type { RegionOption } from '@/store/address/records';
import type { Id } from '@/store/api/params';
import { CommonStyle } from '@/theme/CommonStyle';
import { AddressPickerModalTabBar } from './AddressPickerModalTabBar';

const ALL_PROVINCES = '-1';
const CHOOSE_DISTRICT = '请选择区/县';

interface Props {
  type: 'add' | 'edit';
  districtId: Id;
  actions: typeof addressActions;
  /** Called with the lowest level chosen, and the names of all levels. */
  callBackSetSelectAddressFn: (districtId: Id, districtText: string) => void;
}

/** One tab: a prompt or the chosen name, and the options. */
interface Level {
  title: string;
  options: RegionOption[];
}

interface State {
  status: 'loading' | 'failed' | 'ready';
  initialPage: number;
  province: Level;
  city: Level;
  area: Level;
}

const level = (title?: string | null, options?: RegionOption[] | null): Level => ({
  title: title ?? '',
  options: options ?? [],
});

/** A sheet that picks province, city and district. It starts loading with the form. */
export class AddressPickerModal extends Component<Props, State> {
  override state: State = {
    status: 'loading',
    initialPage: 0,
    province: level(),
    city: level(),
    area: level(),
  };
  private readonly box = createRef<ModalBoxHandle>();
  private goToPage?: TabBarProps['goToPage'];
  private requestId = 0;

  override render() {
    const { status, initialPage, province, city, area } = this.state;
    return (
      <ModalBox ref={this.box} position="bottom" swipeToClose={false} style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>配送至</Text>
          <Button label="关闭" style={styles.close} onPress={this.close}>
            <Iconfont name="icon-toclosed" size={16} color={CommonStyle.black9} />
          </Button>
        </View>
        <View style={styles.body}>
          {status === 'loading' && <LoadingSpinner color={CommonStyle.black} />}
          {status === 'failed' && <FailedState onRetry={this.load} />}
          {status === 'ready' && (
            <TabView locked initialPage={initialPage} renderTabBar={this.renderTabBar}>
              <Options tabLabel={province.title} options={province.options} onPress={this.chooseProvince} />
              <Options tabLabel={city.title} options={city.options} onPress={this.chooseCity} />
              <Options tabLabel={area.title} options={area.options} onPress={this.chooseArea} />
            </TabView>
          )}
        </View>
      </ModalBox>
    );
  }

  private renderTabBar = (bar: TabBarProps) => {
    this.goToPage = bar.goToPage;
    return <AddressPickerModalTabBar {...bar} />;
  };

  override componentDidMount() {
    this.load();
  }

  override componentWillUnmount() {
    this.requestId++;
  }

  _showModalBtnClick() {
    if (this.state.status === 'failed') this.load();
    this.box.current?.open();
  }

  private close = () => this.box.current?.close();

  private load = () => {
    const { type, districtId, actions } = this.props;
    const callBackFailFn = () => this.setState({ status: 'failed' });
    this.setState({ status: 'loading' });
    if (type === 'add' || !districtId) {
      const show = (provinces: RegionOption[]) =>
        this.setState({ status: 'ready', province: level('请选择省份', provinces) });
      return this.loadChildren(ALL_PROVINCES, show, callBackFailFn);
    }
    actions.getAddressDistricts_requestStart({
      districtId,
      callBackFailFn,
      callBackSuccessFn: (province, city, area, { Provices, Citys, Areas }) =>
        this.setState({
          status: 'ready',
          initialPage: area ? 2 : city ? 1 : 0,
          province: level(province, Provices),
          city: level(city, Citys),
          area: level(area, Areas),
        }),
    });
  };

  /** Only the newest tap counts, or one province could end up with the cities of another. */
  private loadChildren(
    parentId: Id,
    onLoaded: (options: RegionOption[]) => void,
    callBackFailFn?: () => void,
  ) {
    const id = ++this.requestId;
    this.props.actions.getAddressChooseOptionByParentId_requestStart({
      parentId,
      callBackSuccessFn: options => id === this.requestId && onLoaded(options),
      callBackFailFn,
    });
  }

  private chooseProvince = ({ Text: name, Value }: RegionOption) =>
    this.loadChildren(Value, cities => {
      this.setState({
        initialPage: 0,
        province: level(name, this.state.province.options),
        city: level(name?.includes('市') ? CHOOSE_DISTRICT : '请选择城市', cities),
        area: level(),
      });
      this.goToPage?.(1);
    });

  private chooseCity = ({ Text: name, Value }: RegionOption) =>
    this.loadChildren(Value, areas => {
      const city = level(name, this.state.city.options);
      if (areas.length > 0) {
        this.setState({ city, area: level(CHOOSE_DISTRICT, areas) });
        return this.goToPage?.(2);
      }
      this.setState({ initialPage: 1, city, area: level() });
      this.report(Value, [this.state.province.title, name]);
    });

  private chooseArea = ({ Text: name, Value }: RegionOption) => {
    const { province, city, area } = this.state;
    this.requestId++;
    this.setState({ initialPage: 2, area: level(name, area.options) });
    this.report(Value, [province.title, city.title, name]);
  };

  private report(districtId: Id, names: string[]) {
    this.props.callBackSetSelectAddressFn(districtId, names.join(''));
    this.close();
  }
}

interface OptionsProps {
  tabLabel: string;
  options: RegionOption[];
  onPress: (option: RegionOption) => void;
}

const Options = ({ tabLabel, options, onPress }: OptionsProps) => (
  <ScrollView style={styles.body}>
    {options.map((option, index) => (
      <Button key={index} style={styles.option} onPress={() => onPress(option)}>
        <Text style={[styles.name, option.Text === tabLabel && styles.chosen]}>{option.Text}</Text>
        {option.Text === tabLabel && <Iconfont name="icon-tick-bold" size={14} color={CommonStyle.bgred} />}
      </Button>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  sheet: { height: '70%', paddingBottom: screen.bottomInset, backgroundColor: CommonStyle.white },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 45 },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
  close: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1 },
  option: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 15,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
  },
  name: { marginRight: 8, fontSize: 14 },
  chosen: { color: CommonStyle.bgred },
});
