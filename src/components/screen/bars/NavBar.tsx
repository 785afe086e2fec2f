import { Component, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { CustomStatusBar, type CustomStatusBarProps } from './CustomStatusBar';
import { themeSet } from './themeSet';

interface Props extends Pick<CustomStatusBarProps, 'theme' | 'barStyle'> {
  title?: string;
  /** Leaves a small gap instead of the status bar's height. */
  hideStatusBar?: boolean;
  topbarBgColor?: string;
  style?: StyleProp<ViewStyle>;
  leftPress?: () => void;
  /** Whether the close button shows at first. */
  leftCloseVisible?: boolean;
  leftClosePress?: () => void;
  leftViewPaddingLeft?: number;
  /** Whether the share button shows at first. */
  rightShareBtnVisible?: boolean;
  rightPress?: () => void;
  rightEditPress?: () => void;
  rightCollectBtnPress?: (collect: boolean) => void;
  rightBindCabinetBtnPress?: () => void;
  /** Replaces all buttons on the right. */
  customRightView?: () => ReactNode;
  /** The width reserved on the right; defaults to that of the buttons. */
  rightViewWidth?: number;
}

interface State {
  leftCloseVisible: boolean;
  rightShareBtnVisible: boolean;
  rightEditTextVisible: boolean;
  rightEditTextEditing: boolean;
  rightCollectBtnVisible: boolean;
  rightBindCabinetBtnVisible: boolean;
  IsCollected: boolean;
}

const SIDE = 45;

/** The space on either side of the title that keeps it in the middle of the screen, where there is room. */
export const titleMargins = (shown: Partial<State>, rightViewWidth?: number) => {
  const left = shown.leftCloseVisible ? 2 * SIDE : SIDE;
  const buttons =
    Number(shown.rightCollectBtnVisible ?? false) +
    Number(shown.rightEditTextVisible ?? false) +
    Number(shown.rightBindCabinetBtnVisible ?? false) * 1.5 +
    Number(shown.rightShareBtnVisible ?? false);
  const right = rightViewWidth || (buttons || 1) * SIDE + 6;
  return { left, right, marginLeft: Math.max(right - left, 0), marginRight: Math.max(left - right, 0) };
};

/** The main app's top bar. A page shows and hides its buttons through a ref. */
export class NavBar extends Component<Props, State> {
  static readonly topbarHeight = SIDE;

  override state: State = {
    leftCloseVisible: this.props.leftCloseVisible ?? false,
    rightShareBtnVisible: this.props.rightShareBtnVisible ?? false,
    rightEditTextVisible: false,
    rightEditTextEditing: false,
    rightCollectBtnVisible: false,
    rightBindCabinetBtnVisible: false,
    IsCollected: false,
  };

  changeLeftCloseVisible = (leftCloseVisible: boolean) => this.setState({ leftCloseVisible });
  changeRightShareBtnVisible = (rightShareBtnVisible: boolean) => this.setState({ rightShareBtnVisible });
  changeRightBindCabinetBtnVisible = (rightBindCabinetBtnVisible: boolean) =>
    this.setState({ rightBindCabinetBtnVisible });
  changeRightCollectBtnVisible = (rightCollectBtnVisible: boolean, IsCollected: boolean) =>
    this.setState({ rightCollectBtnVisible, IsCollected });
  changeRightCollectBtnIsCollected = (IsCollected: boolean) => this.setState({ IsCollected });
  changeRightEditTextVisible = (rightEditTextVisible: boolean) => this.setState({ rightEditTextVisible });
  changeRightEditTextEditing = (rightEditTextEditing: boolean) => this.setState({ rightEditTextEditing });

  // Doesn't toggle the heart: the page does, once its request succeeds.
  private collect = () => this.props.rightCollectBtnPress?.(!this.state.IsCollected);

  override render() {
    const { props, state } = this;
    const isRed = props.theme === themeSet.RED_THEME;
    const color = isRed ? CommonStyle.white : CommonStyle.textColor;
    const backgroundColor = props.topbarBgColor ?? (isRed ? CommonStyle.bgred : CommonStyle.white);
    const borderBottomColor = isRed ? CommonStyle.bgred : CommonStyle.bggray;
    const { left, right, marginLeft, marginRight } = titleMargins(state, props.rightViewWidth);

    return (
      <View style={[{ backgroundColor, borderBottomColor, borderBottomWidth: 0.5 }, props.style]}>
        {props.hideStatusBar ? (
          <View style={styles.spacer} />
        ) : (
          <CustomStatusBar theme={props.theme} barStyle={props.barStyle} />
        )}
        <View style={styles.bar}>
          <View style={[styles.side, { width: left, paddingLeft: props.leftViewPaddingLeft }]}>
            <GlyphButton label="后退" name="icon-arrow-left" color={color} onPress={props.leftPress} />
            {state.leftCloseVisible && (
              <GlyphButton
                label="关闭"
                name="icon-toclosed"
                size={17}
                color={color}
                onPress={props.leftClosePress}
              />
            )}
          </View>
          <View style={[styles.margin, { width: marginLeft }]} />
          <Text numberOfLines={1} style={[styles.title, { color }]}>
            {props.title}
          </Text>
          <View style={[styles.margin, { width: marginRight }]} />
          {props.customRightView ? (
            props.customRightView()
          ) : (
            <View style={[styles.side, styles.right, { width: right }]}>
              {state.rightCollectBtnVisible && (
                <GlyphButton
                  label="收藏"
                  name={state.IsCollected ? 'icon-favorite' : 'icon-favorite-hollow'}
                  color={state.IsCollected && !isRed ? CommonStyle.bgred : color}
                  guard="main"
                  onPress={this.collect}
                />
              )}
              {state.rightEditTextVisible && (
                <Button style={styles.button} onPress={props.rightEditPress}>
                  <Text style={{ fontSize: 14, color }}>{state.rightEditTextEditing ? '完成' : '编辑'}</Text>
                </Button>
              )}
              {state.rightBindCabinetBtnVisible && (
                <Button style={styles.wideButton} onPress={props.rightBindCabinetBtnPress}>
                  <Text style={{ fontSize: 15, color }}>绑定酒柜</Text>
                </Button>
              )}
              {state.rightShareBtnVisible && (
                <GlyphButton label="分享" name="icon-share" color={color} onPress={props.rightPress} />
              )}
            </View>
          )}
        </View>
      </View>
    );
  }
}

interface GlyphButtonProps extends Pick<ButtonProps, 'guard'> {
  label: string;
  name: IconName;
  size?: number;
  color: string;
  onPress?: () => void;
}

const GlyphButton = ({ label, name, size = 21, color, guard, onPress }: GlyphButtonProps) => (
  <Button style={styles.button} label={label} guard={guard} onPress={onPress}>
    <Iconfont name={name} size={size} color={color} />
  </Button>
);

const styles = StyleSheet.create({
  spacer: { height: 15 },
  bar: { height: SIDE, flexDirection: 'row', alignItems: 'center' },
  side: { height: SIDE, flexDirection: 'row' },
  right: { justifyContent: 'flex-end', paddingRight: 6 },
  // With many buttons the margins shrink first, then the title.
  margin: { flexShrink: 1000 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 100, fontSize: 16, textAlign: 'center' },
  button: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  wideButton: { width: 1.5 * SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
