import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Pager } from '@/components/ui/Pager';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ZoomBox } from '@/components/ui/ZoomBox';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import { CommonStyle } from '@/theme/CommonStyle';

/** Shows pictures one at a time over the whole screen. */
export default class ImageShow extends BasePage<RootPageProps<'ImageShow'>, { imageIndex: number }> {
  // From a link or a web page, the params may be of any type.
  private readonly images = Array.isArray(this.props.params.images)
    ? this.props.params.images.filter(image => typeof image === 'string')
    : [];
  private readonly initialPage = Math.max(
    0,
    Math.min(Math.trunc(Number(this.props.params.imageIndex)) || 0, this.images.length - 1),
  );
  override state = { imageIndex: this.initialPage };

  override render() {
    if (this.images.length === 0) return <Page status="failed" />;
    return (
      <Page bar={this.renderBar()} backgroundColor={CommonStyle.black}>
        <Gallery
          images={this.images}
          initialPage={this.initialPage}
          onPage={imageIndex => this.setState({ imageIndex })}
        />
        <TextButton
          text="返回"
          style={styles.buttonText}
          containerStyle={styles.button}
          onPress={this.goBack}
        />
      </Page>
    );
  }

  private renderBar() {
    return (
      <>
        <View style={!osIsAndroid && styles.whiteStrip}>
          <CustomStatusBar theme={osIsAndroid ? themeSet.WHITE_THEME : undefined} />
        </View>
        <View style={styles.bar}>
          <Button style={styles.side} label="后退" onPress={this.goBack}>
            <Iconfont name="icon-arrow-left" size={21} color={CommonStyle.white} />
          </Button>
          <Text style={styles.counter}>{`${this.state.imageIndex + 1}/${this.images.length}`}</Text>
          <View style={styles.side} />
        </View>
      </>
    );
  }

  private goBack = () => this.props.navigation.goBack();
}

interface GalleryProps {
  images: string[];
  initialPage: number;
  onPage: (index: number) => void;
}

const Gallery = ({ images, ...pager }: GalleryProps) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.gallery} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <Pager width={width} ahead={1} {...pager}>
          {images.map((image, index) => (
            <ZoomBox key={index}>
              <Picture
                source={image}
                fit="contain"
                placeholderColor={CommonStyle.black}
                style={{ width, height }}
              />
            </ZoomBox>
          ))}
        </Pager>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whiteStrip: { backgroundColor: CommonStyle.white },
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', backgroundColor: CommonStyle.black },
  side: { width: 70, height: 45, justifyContent: 'center', paddingLeft: 12 },
  counter: { flex: 1, fontSize: 16, color: CommonStyle.white, textAlign: 'center' },
  gallery: { flex: 1, backgroundColor: CommonStyle.black },
  button: { height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: CommonStyle.black },
  buttonText: { fontSize: 18, color: CommonStyle.white },
});
