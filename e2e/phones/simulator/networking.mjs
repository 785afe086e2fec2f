import { sampleAddress } from '@/platform/phone/sampleLabels';
import { stub } from './stubs.mjs';

/** Every photo shows the sample label that the setting `lens` names. */
const photoOf = async phone => (await fetch(phone.resolveUrl(sampleAddress(phone.settings.lens)))).blob();

const bodyOf = async (phone, { string, formData }) => {
  if (!formData) return string;
  const form = new FormData();
  for (const part of formData)
    if (part.uri) form.append(part.fieldName, await photoOf(phone), part.name);
    else form.append(part.fieldName, part.string);
  return form;
};

/** Sends the app's requests to the stand-in server of the test; `phone.resolveUrl` gives their place there. */
export const createNetworking = phone => {
  let lastId = 0;

  const send = async (id, method, url, headerList, data) => {
    phone.openRequests++;
    try {
      if (phone.settings.network === false) throw new Error('The phone is offline');
      const headers = new Headers(headerList);
      const type = headers.get('content-type');
      if (phone.os === 'android' && data?.formData && type && !type.startsWith('multipart/'))
        phone.problems.push(`Android can't send a form as ${type}`);
      // As on a phone, the boundary is chosen here.
      if (data?.formData) headers.delete('content-type');
      const response = await fetch(phone.resolveUrl(url), {
        method,
        headers,
        body: await bodyOf(phone, data ?? {}),
      });
      const text = await response.text();
      phone.emit('didReceiveNetworkResponse', [
        id,
        response.status,
        Object.fromEntries(response.headers),
        url,
      ]);
      phone.emit('didReceiveNetworkData', [id, text]);
      phone.emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      phone.emit('didCompleteNetworkResponse', [id, String(error)]);
    } finally {
      phone.openRequests--;
      phone.lastActivity = Date.now();
    }
  };

  return stub({
    sendRequest:
      phone.os === 'android'
        ? (method, url, id, headers, data) => void send(id, method, url, headers, data)
        : ({ method, url, headers, data }, onId) => {
            onId(++lastId);
            send(lastId, method, url, { ...headers }, data);
          },
  });
};
