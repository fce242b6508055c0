/** The mini player. */
export default function BottomBar() {
  return null;
}
