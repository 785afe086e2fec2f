import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Iconfont } from '@/components/ui/Iconfont';
import { Pager } from '@/components/ui/Pager';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ZoomBox } from '@/components/ui/ZoomBox';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';

/** Shows pictures one at a time over the whole screen. */
export default class ImageShow extends BasePage<RootPageProps<'ImageShow'>, { imageIndex: number }> {
  override state = { imageIndex: this.props.params.imageIndex ?? 0 };

  private goBack = () => this.props.navigation.goBack();

  override render() {
    const { images = [], imageIndex = 0 } = this.props.params;
    return (
      <View style={styles.page}>
        {osIsAndroid ? (
          <CustomStatusBar theme={themeSet.WHITE_THEME} />
        ) : (
          <View style={styles.whiteStrip}>
            <CustomStatusBar />
          </View>
        )}
        <View style={styles.bar}>
          <TouchableOpacity
            style={styles.side}
            activeOpacity={0.7}
            accessibilityRole="button"
            accessibilityLabel="后退"
            onPress={this.goBack}
          >
            <Iconfont name="icon-arrow-left" size={21} color="#fff" />
          </TouchableOpacity>
          <Text style={styles.counter}>{`${this.state.imageIndex + 1}/${images.length}`}</Text>
          <View style={styles.side} />
        </View>
        <Gallery
          images={images}
          initialPage={imageIndex}
          onPage={index => this.setState({ imageIndex: index })}
        />
        <TextButton
          text="返回"
          style={styles.buttonText}
          containerStyle={styles.button}
          onPress={this.goBack}
        />
      </View>
    );
  }
}

interface GalleryProps {
  images: string[];
  initialPage: number;
  onPage: (index: number) => void;
}

const Gallery = ({ images, ...turning }: GalleryProps) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.gallery} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <Pager width={width} ahead={1} {...turning}>
          {images.map((image, index) => (
            <ZoomBox key={index}>
              <Picture source={image} fit="contain" placeholderColor="#000" style={{ width, height }} />
            </ZoomBox>
          ))}
        </Pager>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingBottom: screen.isNotchedIphone ? 30 : 0,
    backgroundColor: osIsAndroid ? '#000' : undefined,
  },
  whiteStrip: { backgroundColor: '#fff' },
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', backgroundColor: '#000' },
  side: { width: 70, height: 45, justifyContent: 'center', paddingLeft: 12 },
  counter: { flex: 1, fontSize: 16, color: '#fff', textAlign: 'center' },
  gallery: { flex: 1, backgroundColor: '#000' },
  button: { height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  buttonText: { fontSize: 18, color: '#fff' },
});
