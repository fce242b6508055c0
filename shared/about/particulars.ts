import { company } from '@/core/device/settings/company';
import type { Language } from '@/core/state/records';

const { companies, founded, city, head, business, businessEmail, accounts, permit } = company;
const [wechat, x, weibo, bilibili, douyin, discord, group] = accounts;
const [year = 0, month = 1, day = 1] = founded;

const months = [
  ...['January', 'February', 'March', 'April', 'May', 'June', 'July'],
  ...['August', 'September', 'October', 'November', 'December'],
];

const lines = (...texts: string[]) => texts.join('\n');

/** What stands for the words in braces of the texts about the company. */
export const particulars: Record<Language, Readonly<Record<string, string>>> = {
  CHS: {
    owner: companies[0]![0],
    contact: `商务合作请联系${business.names[0]}（微信：${business.wechat}）或${head.names[0]}（微信：${head.wechat}）。`,
    accounts: lines(
      `微信公众号/视频号：${wechat}`,
      `X：${x}`,
      `微博：${weibo}`,
      `B站：${bilibili}`,
      `抖音：${douyin}`,
      `粉丝QQ群：${group}`,
    ),
    company: lines(
      '= 公司名',
      ...companies.flatMap(([chs, , eng]) => [chs, eng]),
      `= 成立时间（${city[0]}）`,
      `${year}年${month}月${day}日`,
      '= 法人代表',
      head.names[0],
    ),
    permit,
  },
  CHT: {
    owner: companies[0]![1],
    contact: `商務合作請聯繫${business.names[1]}（微信：${business.wechat}）或${head.names[1]}（微信：${head.wechat}）。`,
    accounts: lines(
      `微信公眾號/視頻號：${wechat}`,
      `X：${x}`,
      `微博：${weibo}`,
      `B站：${bilibili}`,
      `抖音：${douyin}`,
      `粉絲QQ群：${group}`,
    ),
    company: lines(
      '= 公司名',
      ...companies.flatMap(([, cht, eng]) => [cht, eng]),
      `= 成立時間（${city[1]}）`,
      `${year}年${month}月${day}日`,
      '= 法人代表',
      head.names[1],
    ),
    permit,
  },
  ENG: {
    owner: companies[0]![2],
    contact: `To work with us, write to ${business.wechat} or ${head.wechat} on WeChat, or to ${businessEmail}.`,
    accounts: lines(
      `X: ${x}`,
      `Discord: ${discord}`,
      `Tiktok: ${douyin}`,
      `WeChat Public Account: ${wechat}`,
      `Weibo: ${weibo}`,
      `Bilibili: ${bilibili}`,
      `QQ Fan Group: ${group}`,
    ),
    company: lines(
      '= Company Name',
      ...companies.map(([, , eng]) => eng),
      `= Establishment Date (${city[2]})`,
      `${months[month - 1]} ${day}, ${year}`,
      '= Legal Representative',
      head.names[2],
    ),
    permit,
  },
};
