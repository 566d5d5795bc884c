import type { Page, Route } from '@playwright/test';

/** The service's next answer from there waits until the given function is called, however busy the machine is. */
export async function holdAnswer(page: Page, address: RegExp): Promise<() => void> {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  const hold = async (route: Route) => {
    const response = await route.fetch();
    await isReleased;
    await route.fulfill({ response });
  };
  await page.route(address, hold, { times: 1 });
  return release;
}
