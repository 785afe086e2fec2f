// `globalThis.expo`: the native side of Expo's libraries. A library that is missing here fails when it loads.
import { appVersion } from '@/config/settings';
import { stub, stubs } from './stubs.mjs';

class Emitter {
  #listeners = [];

  addListener = (event, listener) => {
    const entry = { event, listener };
    this.#listeners.push(entry);
    return { remove: () => void (this.#listeners = this.#listeners.filter(other => other !== entry)) };
  };

  emit = (event, payload) => {
    for (const entry of this.#listeners) if (entry.event === event) entry.listener(payload);
  };

  release() {}
}

const expoModule = members => stub({ ViewPrototypes: {}, ...new Emitter(), ...members });

const LANDSCAPE_LOCKS = [5, 6, 7];
const CACHE = 'file:///cache/';
const photo = { uri: `${CACHE}photo.jpg`, width: 1200, height: 1600 };

const viewConfig = {
  validAttributes: { source: true, contentFit: true, enableTorch: true, player: true },
  directEventTypes: Object.fromEntries(
    ['Load', 'Error', 'CameraReady', 'MountError', 'BarcodeScanned'].map(name => [
      `top${name}`,
      { registrationName: `on${name}` },
    ]),
  ),
};

export const createExpo = phone => ({
  EventEmitter: Emitter,
  NativeModule: Emitter,
  SharedObject: Emitter,
  SharedRef: Emitter,
  uuidv4: () => crypto.randomUUID(),
  getViewConfig: () => viewConfig,
  modules: {
    ...systemModules(phone),
    ...mediaModules(phone),
    ...notificationModules(phone),
    // package.json keeps these out of the Android app.
    ...(phone.os === 'ios' && iosOnlyModules(phone)),
  },
});

const permissionResult = granted => ({ granted, status: granted ? 'granted' : 'denied', canAskAgain: true });

/** `getCameraPermissionsAsync`, `requestCameraPermissionsAsync` and their like. */
const permissionCalls = (phone, subject, name) => ({
  [`get${subject}PermissionsAsync`]: async () => permissionResult(phone.hasPermission(name)),
  [`request${subject}PermissionsAsync`]: async () => permissionResult(phone.requestPermission(name)),
});

const systemModules = phone => {
  const { disk, files, settings } = phone;

  /** `phone.files` maps URIs to sizes; a folder is whatever lies below its URI. */
  class Entry {
    constructor(uri) {
      this.uri = uri;
    }
    get #contents() {
      return [...files.keys()].filter(uri => `${uri}/`.startsWith(`${this.uri.replace(/\/$/, '')}/`));
    }
    get exists() {
      return this.#contents.length > 0;
    }
    get size() {
      return this.#contents.reduce((sum, uri) => sum + files.get(uri), 0);
    }
    delete() {
      for (const uri of this.#contents) files.delete(uri);
    }
    create() {}
    async copy({ uri }) {
      files.set(uri, this.size);
    }
    listAsRecords() {
      return this.#contents.map(uri => ({ uri, isDirectory: false }));
    }
    validatePath() {}
  }

  /** Without a response: the app reads none of `fetch`. */
  class FetchRequest extends Emitter {
    async start(url, { method, headers }, body) {
      await fetch(phone.resolveUrl(url), { method, headers, body });
    }
  }

  return {
    ExpoSplashScreen: expoModule({ hide: () => (phone.isSplashShown = false) }),
    ExpoUpdates: { isEnabled: false, ...new Emitter() },
    ExpoSecureStore: expoModule({
      getValueWithKeyAsync: async key => disk.get(`secure:${key}`) ?? null,
      setValueWithKeyAsync: async (value, key) => disk.set(`secure:${key}`, value),
      deleteValueWithKeyAsync: async key => disk.delete(`secure:${key}`),
    }),
    ExpoApplication: expoModule({
      applicationId: 'com.marvessan.marvessan',
      nativeApplicationVersion: settings.versionName ?? appVersion.name,
      nativeBuildVersion: String(settings.versionCode ?? appVersion.code),
    }),
    ExpoNetwork: expoModule({
      getNetworkStateAsync: async () => ({ isConnected: settings.network !== false }),
    }),
    ExpoClipboard: expoModule({ getStringAsync: async () => '' }),
    FileSystem: expoModule({
      FileSystemFile: Entry,
      FileSystemDirectory: Entry,
      cacheDirectory: CACHE,
      documentDirectory: 'file:///documents/',
    }),
    ExpoScreenOrientation: expoModule({
      lockAsync: async lock => (phone.isLandscape = LANDSCAPE_LOCKS.includes(lock)),
    }),
    ExpoFetchModule: { NativeRequest: FetchRequest, NativeResponse: Emitter },
    ExponentConstants: {},
    ...stubs(['ExpoAsset', 'ExpoKeepAwake', 'ExpoFontLoader'], expoModule),
  };
};

const mediaModules = phone => {
  const savePhoto = async () => {
    phone.files.set(photo.uri, 180_000);
    return photo;
  };
  const camera = stub({ takePicture: savePhoto });

  class ImageContext extends Emitter {
    resize = () => this;
    crop = () => this;
    rotate = () => this;
    reset = () => this;
    renderAsync = async () => ({ ...photo, saveAsync: savePhoto, release() {} });
  }

  class VideoPlayer extends Emitter {
    __expo_shared_object_id__ = phone.players.size + 1;
    isPlaying = false;
    duration = 5;
    currentTime = 0;
    constructor(source) {
      super();
      phone.players.set(this.__expo_shared_object_id__, this);
      if (source) phone.defer(() => this.emit('sourceLoad', { duration: this.duration }));
    }
    play() {
      this.isPlaying = true;
    }
    pause() {
      this.isPlaying = false;
    }
    replace() {}
    async replaceAsync() {}
  }

  return {
    ExpoImage: expoModule({
      async clearDiskCache() {
        for (const uri of phone.files.keys())
          if (/SDImageCache|image_manager/.test(uri)) phone.files.delete(uri);
      },
    }),
    ExpoVideo: expoModule({ VideoPlayer }),
    ExpoCamera: expoModule({
      ...permissionCalls(phone, 'Camera', 'camera'),
      ...permissionCalls(phone, 'Microphone', 'audio'),
      Type: { back: 'back', front: 'front' },
      FlashMode: { off: 'off', on: 'on' },
      ViewPrototypes: {
        ExpoCamera: {
          takePicture: camera.takePicture,
          pausePreview: camera.pause,
          resumePreview: camera.resume,
        },
      },
    }),
    ExponentImagePicker: expoModule({
      ...permissionCalls(phone, 'MediaLibrary', 'album'),
      launchImageLibraryAsync: async () => ({ canceled: false, assets: [await savePhoto()] }),
    }),
    ExpoImageManipulator: expoModule({ Context: ImageContext, manipulate: () => new ImageContext() }),
  };
};

const notificationModules = phone => {
  const permission = async () => permissionResult(phone.settings.notifications !== false);
  return {
    ExpoNotificationPermissionsModule: expoModule({
      getPermissionsAsync: permission,
      requestPermissionsAsync: permission,
    }),
    ExpoNotificationsEmitter: expoModule({
      getLastNotificationResponse: () =>
        phone.launchPush && {
          notification: { request: { content: {}, trigger: { type: 'push', payload: phone.launchPush } } },
        },
    }),
    ExpoNotificationsHandlerModule: expoModule({
      handleNotificationAsync: async (_id, behavior) => phone.banners.push(behavior),
    }),
    ExpoBadgeModule: expoModule({ setBadgeCountAsync: async count => (phone.badge = count) }),
    // The library loads all of its modules at once.
    ...stubs(
      [
        'ExpoBackgroundNotificationTasksModule',
        'ExpoNotificationCategoriesModule',
        'ExpoNotificationChannelGroupManager',
        'ExpoNotificationChannelManager',
        'ExpoNotificationPresenter',
        'ExpoNotificationScheduler',
        'ExpoPushTokenManager',
        'ExpoTopicSubscriptionModule',
        'NotificationsServerRegistrationModule',
      ],
      expoModule,
    ),
  };
};

const iosOnlyModules = phone => {
  const speech = expoModule({
    ...permissionCalls(phone, '', 'audio'),
    start: () => phone.defer(() => speech.emit('start')),
    stop: () => phone.defer(() => speech.emit('end')),
  });
  const quickActions = expoModule();
  // The system names the shortcut that started the app only once the scripts are running.
  Object.defineProperty(quickActions, 'initial', {
    get: () => phone.isBundleLoaded && phone.launchShortcut && { id: phone.launchShortcut },
  });
  return {
    ExpoQuickActions: quickActions,
    ExpoLocation: expoModule(permissionCalls(phone, 'Foreground', 'location')),
    ExpoSpeechRecognition: speech,
  };
};
