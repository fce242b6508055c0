/** A name in simplified and traditional Chinese and in Latin letters. */
export type Names = readonly [chs: string, cht: string, eng: string];

const parts = (text: string) => text.split(',').map((part) => part.trim());

function names([chs = '', cht = chs, eng = chs]: string[]): Names {
  return [chs, cht, eng];
}

/** Somebody to write to: three names and a WeChat id. */
function person(text: string) {
  const [chs = '', cht = chs, eng = chs, wechat = ''] = parts(text);
  return { names: [chs, cht, eng] as Names, wechat };
}

const companies: string =
  process.env.EXPO_PUBLIC_CORVALA_COMPANIES ||
  '岚栖音乐文化有限公司,嵐棲音樂文化有限公司,Corvala Music and Culture Ltd.;' +
    '岚栖声音制作有限公司,嵐棲聲音製作有限公司,Corvala Sound Production Ltd.;' +
    '小柘苓智能科技有限公司,小柘苓智能科技有限公司,Tolvane Devices Ltd.';

/**
 * What the pages about the company name. A build that sets nothing shows made-up particulars.
 */
export const company = {
  /** The registered companies. The first one runs the platform. */
  companies: companies.split(';').map((one) => names(parts(one))),
  /** Year, month and day. */
  founded: parts(process.env.EXPO_PUBLIC_CORVALA_FOUNDED || '2014,5,20').map(Number),
  city: names(parts(process.env.EXPO_PUBLIC_CORVALA_CITY || '云汀,雲汀,Yunting')),
  head: person(process.env.EXPO_PUBLIC_CORVALA_HEAD || '顾听澜,顧聽瀾,Gu Tinglan,corvala-tinglan'),
  business: person(
    process.env.EXPO_PUBLIC_CORVALA_BUSINESS || '温如许,溫如許,Wen Ruxu,corvala-ruxu',
  ),
  businessEmail: process.env.EXPO_PUBLIC_CORVALA_BUSINESS_EMAIL || 'music@corvala.example',
  /** Names of the accounts on WeChat, X, Weibo, Bilibili, Douyin, Discord and of the QQ group. */
  accounts: parts(
    process.env.EXPO_PUBLIC_CORVALA_ACCOUNTS ||
      '岚栖Corvala,@corvala_example,@岚栖Corvala,岚栖Corvala,岚栖Corvala,Corvala,0100200300',
  ),
  permit: process.env.EXPO_PUBLIC_CORVALA_PERMIT || '示网文〔2014〕0000-000号',
};
