import { settings } from '../config';

/** The public translation endpoint gets neither tokens nor headers of ours. Resolves to the translated segments. */
async function translate(text: string, source: string, target: string): Promise<string[]> {
  const query = `client=gtx&sl=${encodeURIComponent(source)}&tl=${encodeURIComponent(target)}&dt=t`;
  const response = await fetch(`${settings.translate}/translate_a/single?${query}&q=${encodeURIComponent(text)}`);
  if (!response.ok) throw new Error('Failed to translate');
  const [segments] = (await response.json()) as [[string][]];
  return segments.map(([segment]) => segment);
}

/** A failed translation leaves its place empty and disturbs nobody. */
function emptied<T>(value: T): (error: unknown) => T {
  return (error) => {
    console.debug('Translation error:', error);
    return value;
  };
}

export const autoDetectTranslate = (text: string, target: string): Promise<string[] | ''> =>
  translate(text, 'auto', target).catch(emptied('' as const));

export const googleTranslate = (text: string, source = 'auto', target = 'vi'): Promise<string[]> =>
  translate(text, source, target).catch(emptied([]));
