import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Button } from '@/components/ui/Button';
import { Pager } from '@/components/ui/Pager';
import { TextButton } from '@/components/ui/TextButton';
import { screen } from '@/platform/screen';
import { Colors } from '../../constants/VirCabinetColors';
import first from '../../images/jiuguizhushou01.jpg';
import second from '../../images/jiuguizhushou02.jpg';
import third from '../../images/jiuguizhushou03.jpg';
import fourth from '../../images/jiuguizhushou04.jpg';

const pictures = [first, second, third, fourth];
const LAST = pictures.length - 1;

export const FirstUseGuide = ({ onEnd }: { onEnd: () => void }) => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const pages = pictures.map((picture, index) => (
    <Button key={index} activeOpacity={1} disabled={index < LAST} style={styles.fill} onPress={onEnd}>
      <Image source={picture} resizeMode="cover" style={styles.picture} />
    </Button>
  ));
  return (
    <View style={styles.fill}>
      <SystemBar content="light-content" />
      <Pager
        width={useWindowDimensions().width}
        ahead={1}
        style={styles.fill}
        onPage={index => (index > LAST ? onEnd() : setCurrentIndex(index))}
      >
        {/* The empty page lets a swipe past the last picture end the guide. */}
        {[...pages, <View key="end" style={styles.fill} />]}
      </Pager>
      <TextButton
        text={currentIndex === LAST ? '马上体验' : '跳过'}
        style={styles.skipText}
        containerStyle={styles.skip}
        onPress={onEnd}
      />
      <View pointerEvents="none" style={styles.dots}>
        {pictures.map((_, index) => (
          <View key={index} style={[styles.dot, index === currentIndex && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.black },
  picture: { flex: 1, width: '100%', height: undefined },
  skip: {
    position: 'absolute',
    top: screen.statusBarHeight + 16,
    right: 16,
    paddingHorizontal: 16,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: Colors.borderColor3,
  },
  skipText: { fontSize: 14, color: Colors.white },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: screen.bottomInset + 50,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.gray78 },
  currentDot: { width: 18, backgroundColor: Colors.themeBlue },
});
