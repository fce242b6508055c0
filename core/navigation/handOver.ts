import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { besides, sign, type Beside, type Signed } from './beside';
import { useOwnPage } from './ownPage';
import { openPage } from './open';
import type { OpenRequest } from './pages';

const useBeside = () => besides.get((useRoute().params as Signed | undefined)?.beside ?? besides);

/** What the page was handed when it was opened; nothing after a reload or from a link. */
export const useHandedOver = <Value>() => useBeside()?.handedOver as Value | undefined;

/**
 * What the opener had of the page's content, such as the pressed row of a list. It stands in until
 * the content has loaded: `const known = useKnown(readAlbum)`.
 */
export function useKnown<Value>(read: (value: unknown) => Value | undefined): Value | undefined {
  return read(useBeside()?.known);
}

/**
 * Opens a page and waits for what it answers; nothing when it closes without an answer:
 * `const address = await askPage<Address>('FullAddressSelect')`.
 */
export function askPage<Answer>(...[name, params, handedOver]: OpenRequest) {
  return new Promise<Answer | undefined>((resolve) => {
    const beside = sign({ handedOver, answer: resolve as Beside['answer'] });
    if (!openPage(name, params, beside)) resolve(undefined);
  });
}

/** Closes the page with an answer for the one that asked, if any did. */
export function useAnswer<Answer>() {
  const beside = useBeside();
  const { close } = useOwnPage();
  return (value: Answer) => {
    beside?.answer?.(value);
    close();
  };
}

/** Answers with nothing for a page that closes without an answer, so that nobody waits for ever. */
export function useUnanswered() {
  const beside = useBeside();
  useEffect(() => () => beside?.answer?.(undefined), [beside]);
}
