import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { ZoomBox } from '@/components/ui/ZoomBox';
import { osIsIos } from '@/platform/os';
import type { PictureTemplate } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { Separator } from '../parts';
import { numberOf } from '../productModel';
import { usePictureRatios } from '../usePictureRatios';
import { isShown, type ShownTemplates, tapTemplate } from './templateFolding';

const givenRatio = ({ ImgWidth, ImgHeight }: PictureTemplate) =>
  numberOf(ImgWidth) > 0 && numberOf(ImgHeight) > 0 ? numberOf(ImgHeight) / numberOf(ImgWidth) : undefined;

/** The long pictures at the end of the page. */
export const PictureTemplates = (props: { templates: PictureTemplate[] }) => {
  const { _imageShow } = useProductPage();
  const { width } = useWindowDimensions();
  const templates = props.templates.filter(({ Content }) => Content);
  const { ratios } = usePictureRatios(
    templates.filter(template => !givenRatio(template)).map(({ Content }) => Content),
  );
  const [shown, setShown] = useState<ShownTemplates>({});
  if (templates.length === 0) return null;

  const PTemplsImageClick = (index: number) => {
    const outcome = tapTemplate(templates, shown, index);
    if ('shown' in outcome) setShown(outcome.shown);
    else _imageShow(outcome.imageIndex, outcome.images);
  };

  const renderTemplate = (template: PictureTemplate, index: number) => {
    const ratio = givenRatio(template) ?? ratios[template.Content];
    if (ratio === null || !isShown(templates, shown, index)) return null;
    if (ratio === undefined)
      return (
        <View key={index} style={[styles.placeholder, { height: width / 2 }]}>
          <ActivityIndicator color={osIsIos ? CommonStyle.black : CommonStyle.bgred} />
        </View>
      );
    return (
      <Button
        key={index}
        label={`详情图${index + 1}`}
        guard="main"
        activeOpacity={1}
        onPress={() => PTemplsImageClick(index)}
      >
        <Picture source={template.Content} style={{ width, height: Math.round(ratio * width * 100) / 100 }} />
      </Button>
    );
  };

  return (
    <>
      <Separator />
      <ZoomBox pinchOnly>{templates.map(renderTemplate)}</ZoomBox>
    </>
  );
};

const styles = StyleSheet.create({ placeholder: { justifyContent: 'center' } });
