import type { Texts } from '@/core/state/language';

export const texts = {
  back: ['返回', '返回', 'Back'],
  scan: ['扫描二维码', '掃描二維碼', 'Scan a QR code'],
  choosePicture: ['选择二维码图片', '選擇二維碼圖片', 'Choose a picture of a QR code'],
  noCamera: ['无后置摄像头', '無後置攝像頭', 'No Back Camera'],
  noCameraTip: [
    '您的设备没有后置摄像头，无法使用该功能。',
    '您的設備沒有後置攝像頭，無法使用該功能。',
    'Your device does not have a back camera, so this feature cannot be used.',
  ],
  permission: [
    '岚栖申请获取相机权限',
    '嵐棲申請獲取相機權限',
    'Corvala Requests Camera Permission',
  ],
  permissionTip: [
    '在下方弹窗中选择允许后，你可以使用扫码功能识别二维码，打开对应作品进行收听等。',
    '在下方彈窗中選擇允許後，你可以使用掃碼功能識別二維碼，打開對應作品進行收聽等。',
    'Allow access in the pop-up below to use the scan feature to identify QR codes and open related works for listening.',
  ],
  deniedTip: [
    '在设置-应用-岚栖-权限中开启相机权限，以正常使用扫描二维码功能。',
    '在設置-應用-嵐棲-權限中開啟相機權限，以正常使用掃描二維碼功能。',
    'Enable camera permission in Settings > Apps > Corvala > Permissions to use the QR code scanning feature normally.',
  ],
  openSettings: ['前往设置', '前往設置', 'Go to Settings'],
  unknown: [
    '该二维码不是岚栖作品二维码，无法打开相关作品',
    '該二維碼不是嵐棲作品二維碼，無法打開相關作品',
    'This QR code is not for a Corvala work and cannot open the related content.',
  ],
  rescan: ['重新扫码', '重新掃碼', 'Rescan'],
} satisfies Texts;
