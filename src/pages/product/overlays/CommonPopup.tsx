import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomPanel } from '@/components/ui/BottomPanel';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { CommonPopupDetails, TipButtonModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { useProductPage } from '../ProductPageContext';
import { Html, texts } from '../parts';

export interface CommonPopupHandle {
  open(details: CommonPopupDetails): void;
}

/** Explains a price, points or the Plus membership. */
export const CommonPopup = ({
  ref,
  onButton,
}: {
  ref: Ref<CommonPopupHandle>;
  onButton(button: TipButtonModel): void;
}) => {
  const { openWeb } = useProductPage();
  const panel = useRef<ModalBoxHandle>(null);
  const [details, setDetails] = useState<CommonPopupDetails>({});
  useImperativeHandle(ref, () => ({
    open(next) {
      setDetails(next);
      panel.current?.open();
    },
  }));

  const { popupTitle, title, buttonItem, conditionTitle, conditionContent } = details;
  const width = useWindowDimensions().width - 30;
  const height = width * (details.pictureHeightRatio || 0.4272);
  const pictures = details.pictureItems?.filter(({ picUrl }) => ExtraUtil.isHttpStartUrl(picUrl)) ?? [];

  const button = !!buttonItem?.btnText && (
    <TextButton
      text={buttonItem.btnText}
      guard="main"
      style={styles.buttonText}
      containerStyle={styles.button}
      onPress={() => {
        panel.current?.close();
        onButton(buttonItem);
      }}
    />
  );

  return (
    <BottomPanel ref={panel} title={popupTitle ?? title}>
      {!!buttonItem?.content && (
        <View style={[styles.row, styles.box]}>
          <Html html={buttonItem.content} />
          {button}
        </View>
      )}
      {!!conditionTitle && <Text style={texts.title}>{conditionTitle}</Text>}
      <Html
        html={conditionContent?.content}
        style={texts.prose}
        onPress={() => openWeb(conditionContent?.url)}
      />
      {!!popupTitle && (
        <View style={styles.row}>
          <Text style={[texts.title, styles.shrink]}>{title}</Text>
          {!buttonItem?.content && button}
        </View>
      )}
      {details.textLinkItems?.map(({ content, url }, index) => (
        <Html key={index} html={content} style={texts.prose} onPress={() => openWeb(url)} />
      ))}
      {pictures.length > 0 && (
        <Carousel width={width} height={height} autoplay autoplayTimeout={5}>
          {pictures.map(({ picUrl, linkUrl, hideNavBar }, index) => (
            <Button
              key={index}
              label="活动"
              guard="main"
              activeOpacity={1}
              onPress={() => openWeb(linkUrl, hideNavBar)}
            >
              <Picture source={picUrl} style={{ width, height }} />
            </Button>
          ))}
        </Carousel>
      )}
    </BottomPanel>
  );
};

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  box: { padding: 10, borderRadius: 6, backgroundColor: CommonStyle.bggray6 },
  button: {
    height: 28,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: CommonStyle.bgred,
  },
  buttonText: { fontSize: 12, color: CommonStyle.white },
});
