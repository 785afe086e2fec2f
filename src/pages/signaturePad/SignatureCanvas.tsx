import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from '@/platform/webView';
import type { WebViewHandle } from '@/platform/webView/types';
import { type CanvasMessage, messageInHash, postedMessage } from './canvasMessage';
import { canvasPage } from './canvasPage';

export interface SignatureCanvasHandle {
  clear(): void;
  /** The drawing as a PNG data URL; "" while nothing is drawn. */
  getDataURL(): Promise<string>;
}

interface Props {
  ref?: Ref<SignatureCanvasHandle>;
  onChange?: (size: { width: number; height: number }) => void;
  onResult?: (result: { base64DataUrl: string }) => void;
  onError?: (error: { details: unknown }) => void;
  /** Its background colour is used for the canvas. */
  style?: StyleProp<ViewStyle>;
  penMinWidth?: number;
  penMaxWidth?: number;
}

const RESPONSE_TIMEOUT_MS = 2000;

/** A canvas to sign on with a finger. */
export const SignatureCanvas = ({ ref, style, penMinWidth = 1, penMaxWidth = 4, ...props }: Props) => {
  const view = useRef<WebViewHandle>(null);
  const response = useRef<(base64DataUrl: string) => void>(undefined);
  const [html] = useState(() => {
    const { backgroundColor } = StyleSheet.flatten(style) ?? {};
    return canvasPage({ backgroundColor: String(backgroundColor ?? 'white'), penMinWidth, penMaxWidth });
  });

  const send = (action: string) => view.current?.postMessage(JSON.stringify({ action }));

  useImperativeHandle(ref, () => ({
    clear: () => send('clear'),
    getDataURL: () =>
      new Promise((resolve, reject) => {
        response.current = resolve;
        setTimeout(() => reject(new Error('获取失败')), RESPONSE_TIMEOUT_MS);
        send('getDataURL');
      }),
  }));

  const hear = (message?: CanvasMessage) => {
    if (!message) return;
    const { name, args } = message;
    if (name === 'canvasSize') props.onChange?.(args);
    if (name === 'jsError') props.onError?.({ details: args });
    if (name !== 'getDataURL') return;
    response.current?.(args.base64DataUrl);
    props.onResult?.({ base64DataUrl: args.base64DataUrl });
  };

  return (
    <WebView
      ref={view}
      html={html}
      scrollEnabled={false}
      style={style}
      onMessage={({ text }) => hear(postedMessage(text))}
      onNavigationStateChange={({ url }) => hear(messageInHash(url))}
      onLoadError={() => props.onError?.({ details: '加载失败' })}
    />
  );
};
