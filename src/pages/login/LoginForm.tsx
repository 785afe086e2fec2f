import { type ReactNode, type RefObject, useEffect } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  type TextInputProps,
  useWindowDimensions,
  View,
} from 'react-native';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { AppConfig } from '@/config/AppConfig';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';

interface FormProps {
  navigation: RootNavigation;
  /** The page's top bar. */
  header: ReactNode;
  /** The fields. */
  children: ReactNode;
  /** Takes the focus. */
  firstField: RefObject<TextInputHandle | null>;
  submitText: string;
  isEnableLoginBtn: boolean;
  isLogining: boolean;
  onSubmit: () => void;
  agreeXiYi: boolean;
  onToggleAgree: () => void;
  /** The title of the user agreement's page. */
  agreementTitle: string;
}

/** A login page: its fields, the button, and the terms that have to be agreed to. */
export const LoginForm = ({
  header,
  children,
  firstField,
  isEnableLoginBtn,
  isLogining,
  onSubmit,
  ...props
}: FormProps) => {
  useEffect(() => {
    // Once the page has slid in, unless the user was faster.
    const timer = setTimeout(() => keyboard.hasFocusedField() || firstField.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [firstField]);

  return (
    <Page
      bar={header}
      avoidKeyboard
      overlay={
        isLogining && (
          <View style={styles.cover}>
            <ActivityIndicator size="small" color={CommonStyle.white} />
          </View>
        )
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        {children}
        <TextButton
          text={isLogining ? '正在登录中...' : props.submitText}
          disabled={!isEnableLoginBtn || isLogining}
          style={styles.submitText}
          containerStyle={[styles.submit, isEnableLoginBtn && !isLogining && styles.enabled]}
          guard="main"
          onPress={onSubmit}
        />
        <Terms {...props} />
      </ScrollView>
    </Page>
  );
};

type TermsProps = Pick<FormProps, 'navigation' | 'agreeXiYi' | 'onToggleAgree' | 'agreementTitle'>;

const Terms = ({ navigation, agreeXiYi, onToggleAgree, agreementTitle }: TermsProps) => {
  const open = (url: string, title: string) => {
    keyboard.dismiss();
    navigation.navigate('WebViewPage', { url, title, showNavBar: true });
  };
  const openAgreement = () =>
    open(`${UrlUtil.getAppBaseUrl()}/xieyi/UseAgreement.html?v=${Date.now()}`, agreementTitle);
  const openPrivacy = () => open(AppConfig.PrivacyPageUrl, AppConfig.PrivacyPageTitle);
  return (
    <View style={styles.terms}>
      <Button
        style={styles.tick}
        role="checkbox"
        aria-checked={agreeXiYi}
        label="我已阅读并同意"
        onPress={onToggleAgree}
      >
        <Iconfont
          name={agreeXiYi ? 'icon-ok' : 'icon-no-select'}
          size={18}
          color={agreeXiYi ? CommonStyle.bgred : CommonStyle.graybbb}
        />
      </Button>
      {/* Separate texts, so that a line breaks between the titles and not inside one. */}
      <View style={styles.termsWords}>
        <Text style={styles.termsText} onPress={onToggleAgree}>
          我已阅读并同意
        </Text>
        <Text style={styles.link} onPress={openAgreement}>
          《澄醴阁用户注册协议》
        </Text>
        <Text style={styles.termsText}>和</Text>
        <Text style={styles.link} onPress={openPrivacy}>
          《隐私政策》
        </Text>
      </View>
    </View>
  );
};

interface FieldProps extends TextInputProps {
  label: string;
  ref?: React.Ref<TextInputHandle>;
  /** Rendered after the input. */
  children?: ReactNode;
}

export const LoginField = ({ label, children, ...input }: FieldProps) => {
  const isNarrow = useWindowDimensions().width < 360;
  return (
    <View style={styles.field}>
      <Text style={[styles.label, isNarrow && styles.narrowLabel]}>{label}</Text>
      <TextInput
        aria-label={label}
        style={[styles.input, isNarrow && styles.narrowInput]}
        placeholderTextColor={CommonStyle.placeholderTextColor}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  field: {
    height: 54,
    marginHorizontal: '5%',
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: CommonStyle.grayddd,
  },
  label: { width: 64, fontSize: 16 },
  narrowLabel: { width: 52, fontSize: 15 },
  // Without it a browser input keeps its intrinsic width and pushes its siblings out.
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16, color: CommonStyle.textColor },
  narrowInput: { fontSize: 15 },
  submit: {
    width: '90%',
    height: 45,
    marginTop: 36,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: CommonStyle.grayC8,
  },
  enabled: { backgroundColor: CommonStyle.bgred },
  submitText: { fontSize: 17, color: CommonStyle.white },
  terms: { flexDirection: 'row', marginTop: 8, marginHorizontal: '5%' },
  // Enlarges the touch target.
  tick: { paddingVertical: 10, paddingRight: 6 },
  termsWords: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 9 },
  termsText: { fontSize: 13, lineHeight: 20, color: CommonStyle.black6 },
  link: { fontSize: 13, lineHeight: 20, color: CommonStyle.shopBlue },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accents.lightMask,
  },
});
