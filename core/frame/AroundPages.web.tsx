/** In browsers nothing has to. */
export { Fragment as AroundPages } from 'react';
