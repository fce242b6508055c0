/** The app's first script. Its name changes with every release. */
const scriptIn = (page: string) => /\/index-\w+\.js/.exec(page)?.[0];

/**
 * Opens the page anew if the server has another release of the app by now: what this one hasn't loaded
 * of its code is gone there.
 */
export async function renewIfReplaced() {
  // Code that is still on its way stands in the head, and its files may have such names too.
  const scripts = document.body.querySelectorAll('script');
  const own = scriptIn([...scripts].map(({ src }) => src).join());
  const page = await fetch(location.href, { cache: 'no-store' })
    .then((reply) => reply.text())
    .catch(() => '');
  const latest = scriptIn(page);
  if (latest && latest !== own) location.reload();
}
