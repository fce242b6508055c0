export const eng = `# VIP User Agreement

This agreement applies to everybody who subscribes to or uses a membership of Lanqi, whether Music VIP or Music and Discover VIP. By accepting it, or by subscribing to or using a membership, you confirm that you have read and understood all of it and agree to be bound by it.

If you are under 18, please read this agreement together with your legal guardian, and decide together whether to subscribe.

# Rules for VIP Use
1. A membership belongs to your account. Once signed in, you can use it in the Lanqi app on phones and desktops, on the official web site and in the mini program. What each of them offers to members is what it shows at the time.

2. You may not obtain or use a membership in any of these ways:
(1) for commercial purposes, such as reselling or renting it out, or playing members' content in public on business premises;
(2) through channels other than those that Lanqi has named;
(3) with scripts, bots or other automated software that subscribes, plays or downloads;
(4) by infringing the copyright or other rights of Lanqi, its artists or anybody else;
(5) by exploiting loopholes or wrong prices in the systems of Lanqi or its payment partners;
(6) by deception, by using somebody else's account, or by other improper means;
(7) by any other means that break the law.

3. A membership is final once it is opened. Unless the law says otherwise, it is not refunded and cannot be changed back into coins or money. Before you subscribe, please check the account that is signed in, the membership you have chosen and its price. When Music VIP is upgraded to Music and Discover VIP, the time that is left is converted into the number of days shown on the subscription page.

4. You can see the state of your membership and the day on which it expires on the membership page of the app. If something there is wrong, please contact us; we will check it and correct it.

5. If you break this agreement, Lanqi may take one or more of these measures, as the case requires:
(1) temporarily freeze your account's membership purchases and spending;
(2) permanently ban your account from buying and using memberships;
(3) deduct membership time that was obtained by breaking the rules;
(4) suspend other value-added services for your account;
(5) require you to pay what is owed in legal currency;
(6) require you to compensate the losses that were caused;
(7) hand the case over to the judicial authorities where a crime is suspected.

# Disclaimer
1. As far as the law allows, Lanqi is not liable if a membership cannot be used, or if losses arise, because of:
(1) force majeure, such as earthquakes, floods, epidemics or war;
(2) attacks by hackers, computer viruses, or outages of power, telecommunications or networks;
(3) orders of the authorities, or changes of laws and policies;
(4) disclosure of your information because you told somebody your password or shared your account;
(5) disclosure of your information by linked or partner web sites, or faults of their services;
(6) information from you that is wrong, incomplete or out of date;
(7) suspension of the service for maintenance or upgrades.

2. You bear losses that arise from your own causes:
(1) not following this agreement or the rules shown on the pages;
(2) an account that is invalid, lost or banned;
(3) your own intent or gross negligence.

# Update of this Agreement
We may revise this agreement from time to time. Updates are announced as notices on the web site and in the app, where you can read the latest version.`;
