import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { isBrowser, osIsIos } from '@/platform/os';
import { accents } from '@/theme/accents';
import { Colors } from '@/theme/colors';

export interface PrivacyModalHandle {
  open(): void;
}

interface Props {
  ref?: Ref<PrivacyModalHandle>;
  onAgreeLicense?: () => void;
  onExitApp?: () => void;
  toPrivacyLicense?: () => void;
}

type Step = 'terms' | 'inquiry' | 'lastInquiry';

/** Asks for consent to the privacy terms. The only ways out are to accept or to leave the app. */
export default function PrivacyModal({ ref, onAgreeLicense, onExitApp, toPrivacyLicense }: Props) {
  const { width, height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const [step, setStep] = useState<Step>('terms');
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => () => opacity.stopAnimation(), [opacity]);

  const fade = (toValue: 0 | 1, delay = 0) =>
    Animated.timing(opacity, { toValue, delay, duration: toValue ? 100 : 50, useNativeDriver: !isBrowser });
  useImperativeHandle(ref, () => ({
    open() {
      setIsOpen(true);
      fade(1, 150).start();
    },
  }));
  const goTo = (next: Step) => () =>
    fade(0).start(({ finished }) => {
      if (!finished) return;
      setStep(next);
      fade(1).start();
    });

  if (!isOpen) return null;
  const contents: Record<Step, Content> = {
    terms: {
      title: '温馨提示',
      titleStyle: styles.heading,
      body: <Terms onPolicy={toPrivacyLicense} />,
      refuse: ['不同意', goTo('inquiry')],
      accept: ['同意', onAgreeLicense],
    },
    inquiry: {
      title: '您需要同意本隐私权政策才能继续使用澄醴阁',
      titleStyle: styles.question,
      body: <Text style={styles.text}>若您不同意本隐私政策，很遗憾我们将无法为您提供服务。</Text>,
      refuse: ['仍不同意', goTo('lastInquiry')],
      accept: ['查看协议', goTo('terms')],
    },
    lastInquiry: {
      title: '您，要不要再想想？',
      titleStyle: styles.lastQuestion,
      refuse: ['退出应用', onExitApp],
      accept: ['再次查看', goTo('terms')],
    },
  };
  const { title, titleStyle, body, refuse, accept } = contents[step];

  return (
    <View style={styles.layer} accessibilityViewIsModal testID="privacy">
      <SystemBar content="light-content" />
      <Animated.View style={[styles.card, { width: width * 0.83, opacity }]}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        {body && (
          <ScrollView style={{ maxHeight: height * 0.7, flexGrow: 0 }} contentContainerStyle={styles.body}>
            {body}
          </ScrollView>
        )}
        <View style={styles.buttons}>
          <ChoiceButton style={styles.refuse} textStyle={styles.refuseText} choice={refuse} />
          <ChoiceButton style={styles.accept} textStyle={styles.acceptText} choice={accept} />
        </View>
      </Animated.View>
    </View>
  );
}

type Choice = [text: string, onPress?: () => void];
interface Content {
  title: string;
  titleStyle: object;
  body?: ReactNode;
  refuse: Choice;
  accept: Choice;
}

const ChoiceButton = ({
  style,
  textStyle,
  choice: [text, onPress],
}: {
  style: object;
  textStyle: object;
  choice: Choice;
}) => (
  <Button style={[styles.button, style]} onPress={onPress}>
    <Text style={textStyle}>{text}</Text>
  </Button>
);

const points = [
  '1、为了实现浏览、下单、支付等基本交易功能，我们会收集、使用必要的信息；',
  osIsIos
    ? '2、经您明确授权，我们可能会访问您的相册、相机和麦克风，用于拍照查酒、管理智能酒柜、向客服发送图片以及语音搜索，您可以拒绝或随时取消授权；'
    : '2、经您明确授权，我们可能会访问您的相册和相机，用于拍照查酒、管理智能酒柜以及向客服发送图片，您可以拒绝或随时取消授权；',
  '3、我们会采取业界先进的安全措施保护您的信息；',
  '4、未经您同意，我们不会从第三方获取您的信息，也不会将其共享或提供给第三方；',
  '5、您可以查询、更正、删除您的个人信息，也可以注销您的账户。',
];

const Terms = ({ onPolicy }: { onPolicy?: () => void }) => (
  <>
    <Text style={[styles.text, styles.opening]}>
      感谢您信任并使用澄醴阁！我们依据最新的监管要求更新了澄醴阁网站
      <Text style={styles.link} accessibilityRole="link" onPress={onPolicy}>
        《隐私政策》
      </Text>
      ，特向您说明如下：
    </Text>
    {points.map((point, index) => (
      <Text key={point} style={[styles.text, index < points.length - 1 && styles.point]}>
        {point}
      </Text>
    ))}
  </>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.White },
  title: { paddingVertical: 15, paddingHorizontal: 20, fontWeight: '300', textAlign: 'center' },
  heading: { fontSize: osIsIos ? 18 : 20 },
  question: { fontSize: 16, lineHeight: 18 },
  lastQuestion: { fontSize: 16, paddingVertical: 30 },
  body: { paddingHorizontal: 20, paddingBottom: 15 },
  text: { color: accents.bodyText, fontSize: 14, lineHeight: 20 },
  opening: { marginBottom: 10 },
  point: { marginBottom: 8 },
  link: { color: Colors.PrimaryRed },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, padding: 15, alignItems: 'center', borderTopWidth: 1 },
  refuse: { borderTopColor: Colors.GrayEF },
  refuseText: { color: Colors.Black6 },
  accept: { borderTopColor: Colors.PrimaryRed, backgroundColor: Colors.PrimaryRed },
  acceptText: { color: Colors.White },
});
