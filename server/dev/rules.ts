/** A development rule: requests that match are answered differently from now on. */
export type Rule = {
  method?: string;
  /** The path without its query; a final `*` matches everything that begins so. */
  path: string;
  status?: number;
  /** Sent as JSON; a text is sent as it is. */
  body?: unknown;
  delay_ms?: number;
  /** Close the connection without an answer: at once, or with `answer` only after acting. */
  drop?: boolean | 'answer';
  /** Over a socket, what each text of the app is answered with, and how the conversation ends. */
  frames?: unknown[];
  close?: number;
  /** How many requests the rule answers before it ends; left out, it stays. */
  times?: number;
};

export function checkRule(value: unknown): Rule | string {
  if (typeof value !== 'object' || value === null) return 'a rule is an object';
  const rule = value as Rule;
  if (typeof rule.path !== 'string' || !rule.path.startsWith('/'))
    return 'path must be a text that begins with "/"';
  if (
    rule.status !== undefined &&
    !(Number.isInteger(rule.status) && rule.status >= 200 && rule.status <= 599)
  ) {
    return 'status must be a number from 200 to 599';
  }
  for (const key of ['delay_ms', 'times', 'close'] as const) {
    const number = rule[key];
    if (number !== undefined && !(Number.isFinite(number) && number >= 0))
      return `${key} must be a number`;
  }
  if (rule.drop !== undefined && typeof rule.drop !== 'boolean' && rule.drop !== 'answer')
    return 'drop must be true, false or "answer"';
  if (rule.frames !== undefined && !Array.isArray(rule.frames)) return 'frames must be a list';
  return rule;
}

export function createRules() {
  let rules: { rule: Rule; left: number }[] = [];

  function matches({ method, path }: Rule, askedMethod: string, askedPath: string) {
    if (method && method.toUpperCase() !== askedMethod) return false;
    return path.endsWith('*') ? askedPath.startsWith(path.slice(0, -1)) : askedPath === path;
  }

  return {
    add(rule: Rule) {
      rules.push({ rule, left: rule.times ?? Infinity });
    },
    clear() {
      rules = [];
    },
    /** The newest rule for this request, counted as used once. */
    take(method: string, path: string): Rule | null {
      const found = rules.findLast(({ rule, left }) => left > 0 && matches(rule, method, path));
      if (!found) return null;
      found.left -= 1;
      return found.rule;
    },
  };
}
