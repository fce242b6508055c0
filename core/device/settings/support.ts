/** Somebody who helps with the app, named in simplified and traditional Chinese and in Latin letters. */
export interface Contact {
  names: readonly [chs: string, cht: string, eng: string];
  wechat: string;
  qq: string;
  email: string;
}

/** Made-up contacts for builds that name none. */
const examples =
  '岚小溪,嵐小溪,Lan Xiaoxi,corvala-xiaoxi,0100200301,xiaoxi@corvala.example;' +
  '柘青,柘青,Zhe Qing,corvala-zheqing,0100200302,zheqing@corvala.example';

const readContacts = (text: string): Contact[] =>
  text
    .split(';')
    .map((contact) => contact.split(',').map((part) => part.trim()))
    .filter((parts) => parts[0])
    .map(([chs = '', cht = chs, eng = chs, wechat = '', qq = '', email = '']) => ({
      names: [chs, cht, eng],
      wechat,
      qq,
      email,
    }));

export const support = readContacts(process.env.EXPO_PUBLIC_CORVALA_SUPPORT || examples);
