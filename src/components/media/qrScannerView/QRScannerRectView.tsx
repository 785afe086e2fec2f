import { useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Easing,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { isBrowser } from '@/platform/os';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { ColorInfo } from '@/theme/hkColors';

interface RectStyle {
  width: number;
  height: number;
  borderWidth: number;
  borderColor: string;
  /** Lifts the viewfinder. */
  marginBottom: number;
}

interface CornerStyle {
  width: number;
  height: number;
  borderWidth: number;
  borderColor: string;
}

interface ScanBarStyle {
  height: number;
  marginHorizontal: number;
  borderRadius: number;
  backgroundColor: string;
}

/** Style objects are merged over the defaults. */
export interface ScannerLook {
  maskColor?: string;
  rectStyle?: Partial<RectStyle>;
  cornerStyle?: Partial<CornerStyle>;
  /** How far the corners lie outside the area that the bar sweeps. */
  cornerOffsetSize?: number;
  isShowCorner?: boolean;
  isShowScanBar?: boolean;
  /** Milliseconds of one sweep. */
  scanBarAnimateTime?: number;
  /** The bar also sweeps back instead of starting over. */
  scanBarAnimateReverse?: boolean;
  scanBarImage?: ImageSourcePropType;
  scanBarStyle?: Partial<ScanBarStyle>;
  hintText?: string;
  hintTextStyle?: StyleProp<TextStyle>;
  hintTipText?: string;
  hintTipTextStyle?: StyleProp<TextStyle>;
}

interface Props extends ScannerLook {
  cameraZoom: number;
  /** The zoom step between two buttons. */
  cameraZoomUnit: number;
  onCameraZoomChanged: (zoom: number) => void;
  isFlashlightOn: boolean;
  onFlashlightChanged: (isOn: boolean) => void;
}

const defaults = {
  rect: { borderWidth: 0, borderColor: Colors.Black, marginBottom: 0 },
  corner: { borderWidth: 5, borderColor: Colors.PrimaryRed },
  bar: { height: 4, marginHorizontal: 8, borderRadius: 2, backgroundColor: Colors.PrimaryRed },
};
const squareOf = (side: number) => ({ width: side, height: side });

/** The mask over the camera's picture, its viewfinder with a moving bar, and the camera's buttons. */
export const QRScannerRectView = ({
  maskColor = ColorInfo.bgLoadingView,
  cornerOffsetSize = 0,
  isShowCorner = true,
  isShowScanBar = true,
  scanBarAnimateTime: duration = 2000,
  hintText = '将二维码/条码放入框内，即可自动扫描',
  cameraZoom,
  cameraZoomUnit,
  isFlashlightOn,
  ...props
}: Props) => {
  const window = useWindowDimensions();
  const shorterSide = Math.min(window.width, window.height);
  const rect: RectStyle = { ...defaults.rect, ...squareOf(0.75 * shorterSide), ...props.rectStyle };
  const corner: CornerStyle = { ...defaults.corner, ...squareOf(0.07 * shorterSide), ...props.cornerStyle };
  const bar: ScanBarStyle = { ...defaults.bar, ...props.scanBarStyle };
  const [barTop] = useState(() => new Animated.Value(corner.borderWidth));

  const scanBarMove = useEffectEvent((height: number) => {
    const edges = rect.borderWidth + cornerOffsetSize + corner.borderWidth;
    const end = height - edges - bar.height;
    const sweepTo = (toValue: number) =>
      Animated.timing(barTop, {
        toValue,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: !isBrowser,
      });
    const sweep = sweepTo(end);
    return Animated.loop(
      props.scanBarAnimateReverse ? Animated.sequence([sweep, sweepTo(corner.borderWidth)]) : sweep,
    );
  });
  useEffect(() => {
    const moving = scanBarMove(rect.height);
    moving.start();
    return () => moving.stop();
  }, [rect.height]);

  const mask = { backgroundColor: maskColor };
  const zooms = { '0.5x': 0, '1x': cameraZoomUnit, '2x': 2 * cameraZoomUnit };
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.above, mask]} />
      <View style={styles.row}>
        <View style={[styles.beside, mask]} />
        <View style={[styles.viewfinder, { width: rect.width, height: rect.height }]}>
          <View
            style={{
              width: rect.width - 2 * cornerOffsetSize,
              height: rect.height - 2 * cornerOffsetSize,
              borderWidth: rect.borderWidth,
              borderColor: rect.borderColor,
            }}
          >
            {isShowScanBar && (
              <Animated.View style={{ transform: [{ translateY: barTop }] }}>
                {props.scanBarImage ? (
                  <Image
                    source={props.scanBarImage}
                    resizeMode="contain"
                    style={[
                      styles.barImage,
                      { width: rect.width - 2 * bar.marginHorizontal, height: bar.height },
                    ]}
                  />
                ) : (
                  <View style={bar} />
                )}
              </Animated.View>
            )}
          </View>
          {isShowCorner && corners(corner)}
        </View>
        <View style={[styles.beside, mask]} />
      </View>
      <View style={[styles.below, mask]}>
        <Text numberOfLines={1} style={[styles.hint, props.hintTextStyle]}>
          {hintText}
        </Text>
        {props.hintTipText ? (
          <Text numberOfLines={1} style={[styles.hintTip, props.hintTipTextStyle]}>
            {props.hintTipText}
          </Text>
        ) : null}
        <View style={styles.zooms}>
          {Object.entries(zooms).map(([label, zoom]) => (
            <ZoomButton
              key={label}
              label={label}
              isChosen={zoom === cameraZoom}
              onPress={() => props.onCameraZoomChanged(zoom)}
            />
          ))}
        </View>
        <Button
          style={styles.torch}
          label="手电筒"
          onPress={() => props.onFlashlightChanged(!isFlashlightOn)}
        >
          <Iconfont
            name={isFlashlightOn ? 'icon-light' : 'icon-light-closed'}
            size={30}
            color={Colors.White}
          />
        </Button>
      </View>
      <View style={[mask, { height: rect.marginBottom }]} />
    </View>
  );
};

const corners = ({ width, height, borderWidth, borderColor }: CornerStyle) => {
  const size: ViewStyle = { position: 'absolute', width, height, borderColor };
  const top = { top: 0, borderTopWidth: borderWidth };
  const bottom = { bottom: 0, borderBottomWidth: borderWidth };
  const left = { left: 0, borderLeftWidth: borderWidth };
  const right = { right: 0, borderRightWidth: borderWidth };
  return [
    [top, left],
    [top, right],
    [bottom, left],
    [bottom, right],
  ].map((sides, index) => <View key={index} style={[size, sides]} />);
};

interface ZoomButtonProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

const ZoomButton = ({ label, isChosen, onPress }: ZoomButtonProps) => (
  <Button style={[styles.zoom, isChosen && styles.chosenZoom]} onPress={onPress}>
    <Text style={[styles.zoomText, isChosen && styles.chosenZoomText]}>{label}</Text>
  </Button>
);

const glass = Colors.MASK_40;

const styles = StyleSheet.create({
  above: { flexGrow: 1, flexBasis: 0 },
  row: { flexDirection: 'row' },
  beside: { flex: 1 },
  viewfinder: { alignItems: 'center', justifyContent: 'center' },
  // Keeps room for the texts and buttons on a short screen.
  below: { flexGrow: 1, flexBasis: 0, minHeight: 220, alignItems: 'center' },
  barImage: { alignSelf: 'center' },
  hint: { marginTop: 32, fontSize: 14, color: Colors.White },
  hintTip: { marginTop: 10, fontSize: 11, color: CommonStyle.grayC8 },
  zooms: { height: 40, marginTop: 20, flexDirection: 'row', alignItems: 'center', gap: 15 },
  zoom: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: glass,
  },
  zoomText: { fontSize: 13, color: Colors.White },
  chosenZoom: { width: 40, height: 40, borderRadius: 20 },
  chosenZoomText: { fontSize: 14, fontWeight: 'bold', color: Colors.gold },
  torch: {
    width: 50,
    height: 50,
    marginTop: 20,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: glass,
  },
});
