import type { Page } from '@playwright/test';

/** A picture to send. It is drawn in the page: nobody has to keep it. */
export async function drawing(page: Page, width: number, height: number): Promise<Buffer> {
  const address = await page.evaluate(
    ([x, y]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: x, height: y });
      const pen = canvas.getContext('2d');
      pen?.fillRect(x / 4, y / 4, x / 2, y / 2);
      return canvas.toDataURL();
    },
    [width, height] as const,
  );
  return Buffer.from(address.split(',')[1] ?? '', 'base64');
}
