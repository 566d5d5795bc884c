/** Says whether it worked: who pastes an older text into a transfer sends money astray. */
export async function putOnClipboard(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelected(text);
  }
}

/** The older way, for an address that the browser doesn't take for safe. */
function copySelected(text: string): boolean {
  const inUse = document.activeElement as HTMLElement | null;
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  inUse?.focus();
  return isCopied;
}
