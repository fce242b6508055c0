/** Pages that behave like apps opened over the Discover section. */
const exploreApps = new Set(['ChatYinyin', 'Bazi', 'MyWorld', 'GameHall', 'MusicCards']);

interface Stack {
  index?: number;
  routes: readonly { name: string }[];
}

/** Whether the shown page is one of them, or lies above one. */
export function isExploreAppActive(stack: Stack | undefined): boolean {
  const open = stack?.routes.slice(0, (stack.index ?? 0) + 1) ?? [];
  return open.some(({ name }) => exploreApps.has(name));
}
