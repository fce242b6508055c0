/** The keyboard. It comes up with the field that one writes in, and goes with it. */
export function createKeyboard({ os, size, fire, tell }) {
  /** The field that one writes in. */
  let field;
  let top = size.height;
  let changes = 0;

  /** iOS announces what the keyboard does before it moves, Android only afterwards. */
  function move(to, does) {
    top = to;
    const endCoordinates = { screenX: 0, screenY: to, width: size.width, height: size.height - to };
    if (os === 'ios') tell(`keyboardWill${does}`, { endCoordinates });
    tell(`keyboardDid${does}`, { endCoordinates });
  }
  function blur(node) {
    if (field?.tag !== node.tag) return;
    field = undefined;
    fire(node, 'topBlur');
    // Another field that takes over keeps the keyboard.
    setTimeout(() => field || move(size.height, 'Hide'));
  }
  function focus(node) {
    if (field?.tag === node.tag) return;
    if (field) blur(field);
    field = node;
    fire(node, 'topFocus');
    move(size.height / 2, 'Show');
  }

  return {
    /** What the app can order its fields. */
    commands: { focus, blur },
    get isOpen() {
      return top < size.height;
    },
    /** Whether a view with this place in the window stands behind the keyboard. */
    covers: ({ y, height }) => y + height > top,
    /** Writes into a field as fingers would. */
    write(node, text) {
      focus(node);
      changes += 1;
      fire(node, 'topChange', { text: text.slice(0, node.props.maxLength), eventCount: changes });
    },
    /** Presses the return key, which only reaches a field while the keyboard is there. */
    send() {
      const node = field;
      fire(node, 'topSubmitEditing', { text: node.props.text });
      if (node.props.submitBehavior === 'blurAndSubmit') blur(node);
    },
  };
}
