import { createRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import { screen } from '@/platform/screen';
import type { Id } from '@/store/api/params';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { FullScreenRequestStateView } from '../../components/FullScreenRequestStateView';
import { GoldButton } from '../../components/GoldButton';
import { Chip } from '../../components/wineList/FilterPanel';
import { Colors } from '../../constants/CabinetColors';
import { FavouriteFlagOperation, RequestState } from '../../constants/enums';
import type { FavouriteFlag } from '../../store/api/records';
import { LikeActions } from '../../store/like/actions';
import { showWarning } from '../../utils/cabinetNotices';

type Props = typeof LikeActions & {
  productId: Id;
  isLike: boolean;
  /** Called as the saving starts, and again with the former state when it fails. */
  favoriteCallBack: (isLike: boolean) => void;
};

/** A deleted tag is kept, so that it has its former tick when it is added again. */
type Flag = FavouriteFlag & { isDelete?: boolean };

interface State {
  favoriteFlags: Flag[];
  flagsState: RequestState;
  isRequesting: boolean;
  isEnableEdit: boolean;
  isAdding: boolean;
  likeContent: string;
}

/** Listed first and never deleted. */
const DEFAULT_FLAG = '喜欢';
const FORBIDDEN_CHARACTERS = /[|*#&￥%;:,.@]/g;
const notAdding = { isAdding: false, likeContent: '' };

/** Files a wine under the cabinet's favourite tags, and manages those tags. */
export class JoinLikeModal extends BaseModel<Props, State> {
  override state: State = {
    favoriteFlags: [],
    flagsState: RequestState.REQUESTING,
    isRequesting: false,
    isEnableEdit: false,
    ...notAdding,
  };
  private readonly box = createRef<ModalBoxHandle>();
  private readonly field = createRef<TextInputHandle>();
  /** A browser blurs the field before it reports the press on "确定"; that press must only add the tag. */
  private isAddingFlag = false;

  override render() {
    const { favoriteFlags, flagsState, isRequesting, isEnableEdit } = this.state;
    return (
      <ModalBox ref={this.box} position="bottom" avoidKeyboard style={styles.sheet}>
        <View style={styles.header}>
          <Button
            style={styles.headerButton}
            onPress={() => this.setState({ isEnableEdit: !isEnableEdit, ...notAdding })}
          >
            <Text style={styles.edit}>{isEnableEdit ? '完成' : '编辑'}</Text>
          </Button>
          <Text style={styles.title}>加入喜欢</Text>
          <Button style={styles.headerButton} label="关闭" onPress={() => this.close()}>
            <Iconfont name="icon-toclosed" size={16} color={Colors.gray78} />
          </Button>
        </View>
        {flagsState !== RequestState.SUCCESS ? (
          // No "确定" yet: saving without the wine's ticks would take it out of the favourites.
          <FullScreenRequestStateView state={flagsState} style={styles.state} onReload={this.loadFlags} />
        ) : (
          <>
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grow}>
              <Pressable
                accessible={false}
                style={StyleSheet.absoluteFill}
                onPress={() => this.field.current?.blur()}
              />
              <View style={styles.chips} pointerEvents="box-none">
                {favoriteFlags.filter(flag => !flag.isDelete).map(this.renderFlag)}
                {this.renderNewFlag()}
              </View>
            </ScrollView>
            <GoldButton
              text="确定"
              isLoading={isRequesting}
              style={styles.confirm}
              onPress={this.sureBtnClick}
            />
          </>
        )}
      </ModalBox>
    );
  }

  private renderFlag = ({ title, isCheck }: Flag, index: number) => {
    const { isEnableEdit } = this.state;
    const isDeletable = isEnableEdit && title !== DEFAULT_FLAG;
    const onPress = () => {
      if (!isEnableEdit) this.changeFlag(title, { isCheck: !isCheck });
      else if (isDeletable)
        this.updateFavouriteFlag(title, FavouriteFlagOperation.DELETE, () =>
          this.changeFlag(title, { isDelete: true }),
        );
    };
    return (
      <Chip key={index} text={title} isChecked={!!isCheck && !isEnableEdit} onPress={onPress}>
        {isDeletable && <Iconfont name="icon-toclosed" size={10} color={Colors.blackaaa} />}
      </Chip>
    );
  };

  private renderNewFlag() {
    const { isAdding, isEnableEdit, likeContent } = this.state;
    return (
      <>
        {isAdding && (
          <TextInput
            ref={this.field}
            autoFocus
            value={likeContent}
            placeholder="请输入新标签"
            placeholderTextColor={Colors.gray78}
            returnKeyType="done"
            returnKeyLabel="完成"
            style={styles.field}
            onChangeText={text => this.setState({ likeContent: text.replace(FORBIDDEN_CHARACTERS, '') })}
            onBlur={this.addFlag}
          />
        )}
        {!isEnableEdit && (
          <Button
            label="添加标签"
            style={styles.add}
            onPress={() =>
              isAdding ? this.field.current?.focus() : this.setState({ isAdding: true, likeContent: '' })
            }
          >
            <Iconfont name="icon-plus" size={14} color={Colors.blackaaa} />
          </Button>
        )}
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadFlags();
  }

  private loadFlags = () => {
    this.setState({ flagsState: RequestState.REQUESTING });
    this.props.GetProductFavoriteFlags_RequestStart({
      productId: this.props.productId,
      callBackSuccessFn: this.whileMounted((flags = []) => {
        const first = flags.find(({ title }) => title === DEFAULT_FLAG);
        this.setState({
          flagsState: RequestState.SUCCESS,
          favoriteFlags: first ? [first, ...flags.filter(flag => flag !== first)] : flags,
        });
      }),
      callBackFailFn: this.whileMounted(() => this.setState({ flagsState: RequestState.ERROR })),
    });
  };

  open() {
    if (this.state.flagsState === RequestState.ERROR) this.loadFlags();
    this.setState({ isEnableEdit: false });
    this.box.current?.open();
  }

  close() {
    this.box.current?.close();
  }

  private changeFlag(title: string, change: Partial<Flag>) {
    this.setState(({ favoriteFlags }) => ({
      favoriteFlags: favoriteFlags.map(flag => (flag.title === title ? { ...flag, ...change } : flag)),
    }));
  }

  private addFlag = () => {
    const title = this.state.likeContent.trim();
    const known = this.state.favoriteFlags.find(flag => flag.title === title);
    keyboard.dismiss();
    if (this.isAddingFlag) return;
    if (!title) return this.setState(notAdding);
    if (known && !known.isDelete) return showWarning('标签已存在');
    this.isAddingFlag = true;
    this.updateFavouriteFlag(title, FavouriteFlagOperation.ADD, () => {
      if (known) this.changeFlag(title, { isDelete: false });
      else
        this.setState(({ favoriteFlags }) => ({
          favoriteFlags: [...favoriteFlags, { title, isCheck: false }],
        }));
      this.setState(notAdding);
    });
  };

  private updateFavouriteFlag(flag: string, type: FavouriteFlagOperation, onSuccess: () => void) {
    const isAddition = type === FavouriteFlagOperation.ADD;
    const finish = (report: () => void) =>
      this.whileMounted(() => {
        if (isAddition) this.isAddingFlag = false;
        report();
      });
    this.props.UpdateFavouriteFlags_RequestStart({
      params: { type, flag },
      callBackSuccessFn: finish(onSuccess),
      callBackFailFn: finish(() => showWarning(isAddition ? '添加标签失败' : '删除标签失败')),
    });
  }

  private sureBtnClick = () => {
    const { productId, isLike, favoriteCallBack } = this.props;
    if (this.state.isRequesting || this.isAddingFlag) return;
    if (this.field.current?.isFocused()) return this.field.current.blur();
    const favoFlags = this.state.favoriteFlags
      .flatMap(flag => (flag.isCheck && !flag.isDelete ? flag.title : []))
      .join('|');
    favoriteCallBack(favoFlags !== '');
    this.setState({ isRequesting: true });
    this.props.AddProductToFavourite_RequestStart({
      params: { productId, favoFlags },
      callBackSuccessFn: this.whileMounted(() => {
        this.setState({ isRequesting: false });
        this.close();
        NoticeUtil.showNoticeToast({ type: 'success', text: favoFlags ? '已加入喜欢' : '已取消喜欢' });
      }),
      callBackFailFn: this.whileMounted(() => {
        this.setState({ isRequesting: false });
        favoriteCallBack(isLike);
        showWarning('操作失败');
      }),
    });
  };
}

export default connect(null, LikeActions, null, { forwardRef: true })(JoinLikeModal);

const styles = StyleSheet.create({
  sheet: {
    height: DeviceInfo.WINDOW_HEIGHT * 0.6,
    flexShrink: 1,
    paddingBottom: screen.bottomInset,
    backgroundColor: Colors.black25,
  },
  grow: { flexGrow: 1 },
  state: { backgroundColor: Colors.transparent },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headerButton: { width: 58, height: 45, alignItems: 'center', justifyContent: 'center' },
  edit: { fontSize: 14, color: Colors.gray9 },
  title: { fontSize: 16, color: Colors.whiteD1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15 },
  field: {
    width: 120,
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 3,
    fontSize: 13,
    color: Colors.whiteD1,
    backgroundColor: Colors.balck2e,
  },
  add: {
    width: 54,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Colors.balck2e,
  },
  confirm: { margin: 15 },
});
