import type { Language } from '@/core/state/records';

/** The community's rules. A line that starts with "# " is bold. */
export const userAgreement: Record<Language, string> = {
  CHS: `# 亲爱的岚栖用户：

岚栖内容监督委员会向您问好！
我们希望和您一起，让社区保持友善，长久而有序地运行。
请您同意并遵守以下规则：

1.请尊重社区中每一件作品的知识产权，无论权利属于岚栖还是其他人。未经权利人许可，请勿取用、转载或改编社区中的作品。

2.请让您的评论保持理性、健康、积极，并遵守中华人民共和国宪法和法律。请勿刷屏，请勿发布涉及色情、赌博、毒品的内容。委员会有权删除违反规则的内容；情节严重的，将封禁账号，并移交有关部门处理。

感谢您的理解与配合。
# 祝您在岚栖旅途愉快！`,

  CHT: `# 親愛的嵐棲用戶：

嵐棲內容監督委員會向您問好！
我們希望和您一起，讓社區保持友善，長久而有序地運行。
請您同意並遵守以下規則：

1.請尊重社區中每一件作品的知識產權，無論權利屬於嵐棲還是其他人。未經權利人許可，請勿取用、轉載或改編社區中的作品。

2.請讓您的評論保持理性、健康、積極，並遵守中華人民共和國憲法和法律。請勿刷屏，請勿發佈涉及色情、賭博、毒品的內容。委員會有權刪除違反規則的內容；情節嚴重的，將封禁賬號，並移交有關部門處理。

感謝您的理解與配合。
# 祝您在嵐棲旅途愉快！`,

  ENG: `# Dear Corvala user,

The Content Supervision Committee of Corvala sends you its greetings.
We would like to keep this community sound and well run, together with you.
Please agree to the following rules:

1. Respect the intellectual property of every work in the community, whether the rights belong to Corvala or to others. Do not take, repost or adapt these works without the permission of those who hold the rights.

2. Keep your comments reasonable, healthy and positive, and within the constitution and the laws of the People's Republic of China. Do not flood the boards, and post nothing about pornography, gambling or drugs. The committee may delete content that breaks these rules; in serious cases it bans the account and hands the case to the authorities.

Thank you for your cooperation.
# We wish you a pleasant journey on Corvala!`,
};
