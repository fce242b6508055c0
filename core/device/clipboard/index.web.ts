/** Copies by way of a text field: pages without encryption can't use the browser's clipboard. */
function copyFromField(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (!isCopied) throw new Error('the browser refused');
}

export const clipboard = {
  async write(text: string): Promise<void> {
    if (navigator.clipboard) await navigator.clipboard.writeText(text);
    else copyFromField(text);
  },
};
