import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { HtmlText } from '@/components/ui/HtmlText';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { RootNavigation } from '@/navigation/rootParams';
import { screen } from '@/platform/screen';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { ColorInfo, SheetHeader } from '../../hkKitBarrel';
import type { HKPopupDetails } from '../../store/product/types';
import { openWebLink } from './openWebLink';

export interface DetailsSheetHandle {
  open(details: HKPopupDetails): void;
}

const PADDING = 15;

/** The small print behind a price note. */
export const DetailsSheet = ({
  ref,
  homeNavigation,
}: {
  ref: Ref<DetailsSheetHandle>;
  homeNavigation: RootNavigation;
}) => {
  const window = useWindowDimensions();
  const sheet = useRef<ModalBoxHandle>(null);
  const [details, setDetails] = useState<HKPopupDetails>({});
  useImperativeHandle(ref, () => ({
    open(next) {
      setDetails(next);
      sheet.current?.open();
    },
  }));

  const { popupTitle, title, conditionTitle, conditionContent, textLinkItems } = details;
  const width = window.width - 2 * PADDING;
  const pictureSize = { width, height: width * (details.pictureHeightRatio || 0.4272) };
  const pictures = details.pictureItems?.filter(({ picUrl }) => ExtraUtil.isHttpStartUrl(picUrl)) ?? [];
  const renderText = ({ content, url }: NonNullable<typeof conditionContent>, key?: number) => (
    <Button key={key} activeOpacity={1} guard="hk" onPress={() => openWebLink(homeNavigation, url)}>
      <HtmlText html={content ?? ''} width={width} style={styles.text} />
    </Button>
  );
  return (
    <ModalBox ref={sheet} position="bottom" swipeToClose={false} style={{ height: window.height * 0.65 }}>
      <SheetHeader title={popupTitle || title || ''} onClose={() => sheet.current?.close()} />
      <ScrollView contentContainerStyle={styles.content}>
        {!!conditionTitle && <Text style={styles.heading}>{conditionTitle}</Text>}
        {conditionContent && renderText(conditionContent)}
        {!!popupTitle && !!title && <Text style={styles.heading}>{title}</Text>}
        {textLinkItems?.map(renderText)}
        {pictures.length > 0 && (
          <Carousel {...pictureSize} autoplay>
            {pictures.map(({ picUrl, linkUrl, hideNavBar }, index) => (
              <Button
                key={index}
                label="活动图片"
                activeOpacity={1}
                guard="hk"
                onPress={() => openWebLink(homeNavigation, linkUrl, hideNavBar)}
              >
                <Picture source={picUrl!} style={pictureSize} />
              </Button>
            ))}
          </Carousel>
        )}
      </ScrollView>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  content: { padding: PADDING, paddingBottom: PADDING + screen.bottomInset, gap: 10 },
  heading: { fontSize: 15, fontWeight: 'bold', color: ColorInfo.black3 },
  text: { fontSize: 14, lineHeight: 22, color: ColorInfo.black3 },
});
