import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { AdvertImageAd } from '@/store/popup/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { TimeUtil } from '@/utils/TimeUtil';
import { useCardSize } from './card';

interface Props {
  advert: AdvertImageAd;
  onUse: () => void;
  onExpired: () => void;
}

/** A picture that fills the card, with the offer's countdown. */
export const AdvertPicture = ({ advert, onUse, onExpired }: Props) => {
  const { width } = useCardSize();
  const height = width * 1.4705;
  const [isLoaded, setIsLoaded] = useState(false);
  const [seconds, setSeconds] = useState<number>();
  const expire = useEffectEvent(onExpired);

  useEffect(() => {
    const { RemainingTime = 0, GetDataTime } = advert;
    if (!isLoaded || RemainingTime <= 0) return;
    const end = (GetDataTime || Date.now()) + RemainingTime;
    // Based on the clock, because the offer also expires while the phone sleeps.
    const count = () => {
      const left = Math.max(0, Math.floor((end - Date.now()) / 1000));
      setSeconds(left);
      if (left === 0) expire();
    };
    count();
    const timer = setInterval(count, 1000);
    return () => clearInterval(timer);
  }, [isLoaded, advert]);

  return (
    <Button guard="main" style={[styles.card, { width, height }]} onPress={onUse}>
      {!!advert.ImageUrl && (
        <Picture
          source={advert.ImageUrl}
          fit="contain"
          placeholderColor="transparent"
          style={StyleSheet.absoluteFill}
          onLoadEnd={() => setIsLoaded(true)}
        />
      )}
      {seconds !== undefined && (
        <Countdown
          seconds={seconds}
          color={advert.textColor || accents.advertText}
          height={Math.min(26, height * 0.06)}
        />
      )}
    </Button>
  );
};

const Countdown = ({ seconds, color, height }: { seconds: number; color: string; height: number }) => {
  const [days, hours, minutes, rest] = TimeUtil.countDown(seconds * 1000).split(':');
  const box = (value?: string, style?: object) => (
    <View style={[styles.box, { height, backgroundColor: color }, style]}>
      <Text style={styles.number}>{value}</Text>
    </View>
  );
  const label = (text: ReactNode) => <Text style={[styles.label, { color }]}>{text}</Text>;
  return (
    <View pointerEvents="none" style={[styles.countdown, { height }]}>
      {days === '0' ? label('今日有效') : box(days, styles.days)}
      {days !== '0' && label('天')}
      {box(hours)}
      {label(days === '0' ? ':' : '小时')}
      {box(minutes)}
      {label(days === '0' ? ':' : '分')}
      {box(rest)}
      {label('秒后过期')}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  countdown: {
    position: 'absolute',
    top: '39.4%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  box: { width: 29, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  days: { width: 'auto', paddingHorizontal: 6 },
  number: { fontSize: 15, color: CommonStyle.white, fontVariant: ['tabular-nums'] },
  label: { fontSize: 12, fontWeight: 'bold' },
});
