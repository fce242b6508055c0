import { passwordFits } from '../accounts/passwords';
import { json } from '../http/reply';
import { route } from '../http/router';

export const signInRoutes = [
  route('POST', 'user/login', async ({ state, body, signIn }) => {
    const account = String(body.username_or_email ?? '');
    const user = state.users.find(
      ({ username, email }) => account !== '' && (username === account || email === account),
    );
    if (!user || !(await passwordFits(String(body.password ?? ''), user.password)))
      return { code: 12102 };
    signIn(user);
    return { code: 12101, username: user.username };
  }),
  ...['GET', 'POST'].map((method) =>
    route(method, 'user/logout', ({ signIn }) => {
      signIn(null);
      return json({ success: true });
    }),
  ),
];
