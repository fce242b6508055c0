import { createContext, use, useRef } from 'react';
import type { FormProps } from './Form';

const Submit = createContext<() => void>(() => {});

/** Removes the colour that browsers paint behind what they fill in by themselves. */
const plainAutofill = `
  input:-webkit-autofill { transition: background-color 1000000s, color 1000000s; }
`;

/** A real HTML form, so that password managers know what belongs together and when it is sent. */
export function Form({ children, onSubmit, username }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  return (
    <Submit value={() => form.current?.requestSubmit()}>
      <style href="corvala-form" precedence="default">
        {plainAutofill}
      </style>
      <form
        ref={form}
        method="post"
        noValidate
        style={{ display: 'contents' }}
        onSubmit={(event) => {
          event.preventDefault();
          onSubmit();
        }}
      >
        {username && <input hidden readOnly autoComplete="username" value={username} />}
        {children}
        <input hidden type="submit" />
      </form>
    </Submit>
  );
}

export const useSubmit = () => use(Submit);
