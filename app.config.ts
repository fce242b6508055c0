import type { ExpoConfig } from 'expo/config';
import { version } from './core/version.json';

// `.env.example` describes the settings of a build, such as the server's address.
const webSite = process.env.EXPO_PUBLIC_CORVALA_WEB_SITE;
const wechatAppId = process.env.EXPO_PUBLIC_CORVALA_WECHAT_APP_ID;
const alipayScheme = process.env.EXPO_PUBLIC_CORVALA_ALIPAY_SCHEME || 'corvala-alipay';

const id = 'app.corvala';
const ground = '#fffdf8';
const linkHost = webSite && new URL(webSite).host;

const camera = '扫描二维码时需要使用相机。';
const photos = '选择头像和图片时需要访问相册。';
const savePhotos = '保存图片和音乐卡片时需要写入相册。';
// The app records nothing yet, but contains packages that could, and the store asks for a reason.
const microphone = '岚栖目前不录音。如果今后的功能需要麦克风，会先征得您的同意。';

const locales = {
  // Without its own entry, a system in simplified Chinese might choose one of the others.
  'zh-Hans': {
    android: { app_name: '岚栖' },
    ios: {
      CFBundleDisplayName: '岚栖',
      NSCameraUsageDescription: camera,
      NSMicrophoneUsageDescription: microphone,
      NSPhotoLibraryUsageDescription: photos,
      NSPhotoLibraryAddUsageDescription: savePhotos,
    },
  },
  'zh-Hant': {
    android: { app_name: '嵐棲' },
    ios: {
      CFBundleDisplayName: '嵐棲',
      NSCameraUsageDescription: '掃描二維碼時需要使用相機。',
      NSMicrophoneUsageDescription: '嵐棲目前不錄音。如果今後的功能需要麥克風，會先徵得您的同意。',
      NSPhotoLibraryUsageDescription: '選擇頭像和圖片時需要訪問相冊。',
      NSPhotoLibraryAddUsageDescription: '保存圖片和音樂卡片時需要寫入相冊。',
    },
  },
  en: {
    android: { app_name: 'Corvala' },
    ios: {
      CFBundleDisplayName: 'Corvala',
      NSCameraUsageDescription: 'The camera scans QR codes.',
      NSMicrophoneUsageDescription:
        'Corvala records no sound now. A later feature would ask you first.',
      NSPhotoLibraryUsageDescription: 'Your photos let you choose an avatar and pictures.',
      NSPhotoLibraryAddUsageDescription: 'Pictures and music cards are saved to your photos.',
    },
  },
};

const config: ExpoConfig = {
  name: 'Corvala',
  slug: 'corvala',
  version,
  scheme: ['corvala', alipayScheme, ...(wechatAppId ? [wechatAppId] : [])],
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  backgroundColor: ground,
  locales,
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  ios: {
    bundleIdentifier: id,
    buildNumber: '1',
    supportsTablet: true,
    // Without this setting iPads may not keep a page in landscape.
    requireFullScreen: true,
    usesAppleSignIn: true,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : [],
    infoPlist: {
      CFBundleDevelopmentRegion: 'zh-Hans',
      // How the app may start; films turn phones later.
      UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait'],
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
      ITSAppUsesNonExemptEncryption: false,
      // Apps that this one looks for before it hands something over to them.
      LSApplicationQueriesSchemes: ['weixin', 'weixinULAPI', 'mqq', 'mqqapi', 'alipay', 'alipays'],
    },
  },
  android: {
    package: id,
    versionCode: 1,
    // The kept songs are larger than a backup may be, which would then be dropped as a whole.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-foreground.png',
      backgroundImage: './assets/adaptive-background.png',
      monochromeImage: './assets/adaptive-monochrome.png',
      backgroundColor: ground,
    },
    permissions: ['android.permission.REQUEST_INSTALL_PACKAGES'],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.VIBRATE',
      // Pictures are chosen in the system's own picker, and saving one needs no look at the others.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      // Needed by the developer tools only, which draw over other apps.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: linkHost, pathPrefix: '/app' }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    // Lets music go on in the background.
    [
      'expo-audio',
      {
        enableBackgroundPlayback: true,
        microphonePermission: microphone,
        recordAudioAndroid: false,
      },
    ],
    ['expo-video', { supportsBackgroundPlayback: true, supportsPictureInPicture: true }],
    [
      'expo-camera',
      { cameraPermission: camera, microphonePermission: microphone, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: photos, cameraPermission: camera, microphonePermission: microphone },
    ],
    [
      'expo-media-library',
      {
        photosPermission: photos,
        savePhotosPermission: savePhotos,
        // Not needed, as photos are chosen in the system's own picker.
        granularPermissions: [],
      },
    ],
    ['expo-navigation-bar', { enforceContrast: false, style: 'dark' }],
    ['expo-status-bar', { style: 'dark' }],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 200, backgroundColor: ground },
    ],
    'expo-apple-authentication',
    'expo-asset',
    'expo-font',
    'expo-image',
    // None of the app's languages is written from right to left, whatever the system's is.
    ['expo-localization', { supportsRTL: false }],
    'expo-screen-orientation',
    // Keeps Android's dark mode from whitening the signs over light pages.
    'expo-system-ui',
  ],
};

export default config;
