import { DeviceEvents } from '@/constants/events';
import { osIsIos } from '@/platform/os';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { recordOf } from '@/utils/recordOf';
import { nativePushNavigate, type PushPayload } from './nativePushNavigate';

/** iOS puts the notification text inside the payload; Android sends the two separately, as objects or JSON. */
interface PushMessage extends PushPayload {
  aps?: { alert?: { title?: string; body?: string } };
  body?: { title?: string; text?: string } | string;
  extra?: PushPayload | string;
}

/** The user tapped a message, or a link opened the app: a host reports both, but only a message has a text. */
export const onPushOpened = (message: unknown) => {
  const { aps, body } = message as PushMessage;
  return nativePushNavigate(payloadOf(message as PushMessage), aps || body ? 'retailer' : 'outside');
};

/** A message arrived while the app is in front. */
export const onPushReceived = (message: unknown) => {
  eventBus.emit(DeviceEvents.setAppIconBadgeNumber, {});
  const payload = payloadOf(message as PushMessage);
  const title = textOf(message as PushMessage);
  if (!payload || !title) return;
  const notice = {
    tipTitle: '新消息',
    title,
    callbackConfirm: () => void nativePushNavigate(payload, 'retailer'),
  };
  if (payload.showMessage) NoticeUtil.showDialog(notice);
  else NoticeUtil.showMessageDialog(notice);
};

const payloadOf = (message: PushMessage): PushPayload | undefined =>
  osIsIos ? message : readable(message.extra);

const textOf = ({ aps, body }: PushMessage): string | undefined => {
  const alert = aps?.alert;
  if (osIsIos) return alert?.title && `${alert.title}：${alert.body ?? ''}`;
  const shown = readable(body);
  return shown && `${shown.title ?? ''}：${shown.text ?? ''}`;
};

const readable = <Value extends object>(value?: Value | string): Value | undefined => {
  try {
    return recordOf(value);
  } catch {
    return undefined;
  }
};
