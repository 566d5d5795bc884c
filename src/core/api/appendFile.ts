/** A browser sends the file's content. */
export async function appendFile(form: FormData, uri: string, type: string, name: string): Promise<void> {
  const content = await (await fetch(uri)).blob();
  form.append('file', new Blob([content], { type }), name);
}
