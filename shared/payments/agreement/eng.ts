export const eng = `# zivraCoin User Agreement

This agreement covers how you get, buy and use zivraCoins in the Corvala app ("the app"). By buying or using zivraCoins you state that you have read, understood and accepted all of it. If you disagree with any part, please do not buy or use zivraCoins.

If you are under 18, please read this agreement together with your legal guardian, and let your guardian decide whether to buy.

# I. Rules for using zivraCoins
1. The zivraCoin is a virtual coin for use within the app. It pays for memberships, for paid content and for goods of the app's shop. One zivraCoin always equals one yuan (CNY). It is not money, bears no interest, can't be turned back into money and can't be passed on to another account.

2. Please buy only through the channels that the app names: WeChat Pay and Alipay on the page that sells zivraCoins. You bear any loss from coins that you got in another way.

3. The WeChat or Alipay account that you pay with should be your own. If it is somebody else's, ask for their consent first.

4. You may not buy or get zivraCoins by:
(1) paying with the account or identity of another person without their consent;
(2) using money from an unlawful source;
(3) exploiting errors or gaps of the app or of a payment channel;
(4) using cheats, scripts or other programs that are not permitted;
(5) buying from third parties, or buying for others for a fee;
(6) claiming a refund from the payment channel on false grounds;
(7) any other way that breaks the law or harms the rights of others.

5. The coins reach your account as soon as the purchase has succeeded. They are then not refunded, unless the law says otherwise.

6. Before you pay, check which account is signed in and which amount is chosen. You are responsible if you choose the wrong account or amount; we will help as far as we can.

7. You can see your balance on the My page and on the page that sells zivraCoins. If you doubt a balance or a payment, ask us to check it. Where records differ, those of the platform decide, unless you can prove otherwise.

8. If you break this agreement, the platform may take one or more of these measures, as the case demands:
(1) remind or warn you;
(2) ask you where your coins came from;
(3) suspend buying for your account;
(4) suspend the use of coins for your account;
(5) take back coins that were got against the rules;
(6) withdraw what was bought with those coins;
(7) close the account and take legal steps.

# II. Grounds for disclaiming liability
1. As far as the law allows, the platform is not liable if you can't buy or use coins, or suffer a loss, because of:
(1) force majeure, such as earthquakes, floods, epidemics or war;
(2) attacks, viruses, or outages of telecommunication, power or payment channels;
(3) orders or demands of courts and authorities;
(4) your telling others your password, or sharing your account;
(5) other web sites, linked with the app, that leak your information;
(6) information from you that is wrong, incomplete or out of date;
(7) a pause of the service for maintenance or upgrades that was announced.

2. You yourself bear losses that arise from your own conduct:
(1) from breaking this agreement or the law;
(2) from not keeping your phone, account or payment password safe;
(3) from trusting offers of coins or rebates that others make in Corvala's name;
(4) from removing your account while it still holds coins.

# III. Updates to this agreement
We may change this agreement. Changes are announced on the web site and in the app. If you go on buying or using zivraCoins after that, you accept the changed agreement.`;
