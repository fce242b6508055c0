type Changes = { addListener(event: string, listener: () => void): unknown };

/**
 * Shows errors on the page itself while the app is being developed: what the bundler can't read, and
 * what nobody caught. They go with the next change.
 */
export function showErrors(changes: Changes) {
  const panel = document.createElement('pre');
  panel.setAttribute('role', 'alert');
  panel.style.cssText =
    'position:fixed;inset:0;z-index:2147483647;margin:0;padding:24px;overflow:auto;white-space:pre-wrap;font:13px/1.6 monospace;color:#fff;background:#2a1a1ae6;cursor:pointer';
  panel.title = 'Press to close';
  panel.onclick = () => panel.remove();

  function show(error: unknown) {
    const { message = String(error), stack = '' } = error instanceof Error ? error : {};
    const text = stack.includes(message) ? stack : `${message}\n\n${stack}`;
    // Without the colours that the bundler writes for a terminal.
    panel.textContent = text.replace(/\u001b\[\d+m/g, '').trim();
    document.body.append(panel);
  }
  addEventListener('error', ({ error, message }) => show(error ?? message));
  addEventListener('unhandledrejection', ({ reason }) => show(reason));
  // The bundler announces each change, and tells its own errors anew.
  changes.addListener('devLoadingView:showMessage', () => panel.remove());
}
