/** A phone is told where the file lies and reads it while sending. */
export async function appendFile(form: FormData, uri: string, type: string, name: string): Promise<void> {
  form.append('file', { uri, type, name } as unknown as Blob);
}
