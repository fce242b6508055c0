/** Does nothing: a device has the whole app. */
export async function renewIfReplaced() {}
