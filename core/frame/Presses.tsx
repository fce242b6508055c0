/** On devices `Pages` itself keeps touches from the pages. */
export const Presses = () => null;
