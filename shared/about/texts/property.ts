import type { Language } from '@/core/state/records';

/** The company's rights. Words in braces are particulars of the company. */
export const property: Record<Language, string> = {
  CHS: `# 知识产权声明
• 除经权利人授权发布的作品外，本App内的全部音乐作品均属于**{owner}**（以下简称“本公司”）。**本公司享有这些音乐的全部权利。**未经许可，禁止录制或使用。

• 本公司已为本App申请**软件著作权**登记和**外观设计专利**。请用户不要侵犯与本App有关的任何权利。

• 硬件产品**岚栖小柘苓**是本公司的发明，享有外观设计专利，不得复制或仿造。

本公司始终相信：“用心做的东西，值得被好好对待。”我们珍惜自己的每一项知识产权，包括商标、专利、音乐著作权和软件著作权。**对于任何侵权行为，本公司都将通过有关法律机关追究责任。**`,

  CHT: `# 智慧產權宣告
• 除經權利人授權發佈的作品外，本App內的全部音樂作品均屬於**{owner}**（以下簡稱“本公司”）。**本公司享有這些音樂的全部權利。**未經許可，禁止錄製或使用。

• 本公司已為本App申請**軟件著作權**登記和**外觀設計專利**。請用戶不要侵犯與本App有關的任何權利。

• 硬件產品**嵐棲小柘苓**是本公司的發明，享有外觀設計專利，不得複製或仿造。

本公司始終相信：“用心做的東西，值得被好好對待。”我們珍惜自己的每一項知識產權，包括商標、專利、音樂著作權和軟件著作權。**對於任何侵權行為，本公司都將通過有關法律機關追究責任。**`,

  ENG: `# Intellectual Property Rights Statement
• Except for works published with their owners' authorisation, all music in this app belongs to **{owner}** (“the Company”). **The Company holds all rights in this music.** Recording or using it without permission is forbidden.

• The Company has applied for **registration of the app as a software work** and for a **design patent**. Please infringe no right related to the app.

• Our hardware, the **Lanqi Tolvane**, is an invention of the Company and holds a design patent. It must not be copied or imitated.

The Company holds to a saying: “What is made with care deserves to be treated with care.” We look after all our intellectual property: trademarks, patents, and the rights in our music and software. **Any infringement will be pursued with the relevant legal authorities.**`,
};
