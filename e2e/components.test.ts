import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const opener = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

test.beforeEach(async ({ page }) => {
  await page.goto('/workbench');
  await opener(page, 'Alert').waitFor();
});

const dialogs = [
  ['Alert', 'Leave the lesson?'],
  ['Action sheet', 'Do you want to log out?'],
  ['Modal top', 'Example'],
  ['Modal zoom', 'Example'],
  ['Bottom sheet', 'Example'],
  ['In-app browser', 'Browser'],
  ['Look closely', 'Look closely'],
] as const;

for (const [name, title] of dialogs) {
  test(`"${name}" is announced, keeps the keys to itself and gives the focus back`, async ({ page }) => {
    await opener(page, name).focus();
    await page.keyboard.press('Enter');
    const dialog = page.getByRole('dialog', { name: title });
    await expect(dialog).toBeFocused();

    // Not past the last control: the browser's own bar comes next, and hands the focus on at its leisure.
    await page.keyboard.press('Tab');
    await expect(page.locator('#root :focus')).toHaveCount(0);

    // The in-app browser's page keeps its own keys to itself.
    await dialog.focus();
    await page.keyboard.press('Escape');
    await expect(opener(page, name)).toBeFocused();
    await expect(dialog).toHaveCount(0);
  });
}

test('a question above a dialog is answered first', async ({ page }) => {
  await opener(page, 'Modal center').click();
  await opener(page, 'Ask').click();
  const question = page.getByRole('dialog', { name: 'Is that so?' });
  await expect(question).toBeFocused();
  for (let key = 0; key < 4; key++) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('dialog', { name: 'Example' }).locator(':focus')).toHaveCount(0);
  }

  await page.keyboard.press('Escape');
  await expect(question).toHaveCount(0);
  await expect(opener(page, 'Ask')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener(page, 'Modal center')).toBeFocused();
});

test('a double tap answers only the first of two alerts', async ({ page }) => {
  await opener(page, 'Two alerts').click();
  await opener(page, 'OK').dblclick();
  await expect(page.getByRole('dialog', { name: 'The second' })).toBeVisible();
  await opener(page, 'OK').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a sheet that leaves its page in use takes the focus, too, and gives it back', async ({ page }) => {
  for (const [name, title] of [
    ['Sheet in an area', 'Inside'],
    ['Sheet without a veil', 'Clear'],
  ] as const) {
    await opener(page, name).press('Enter');
    await expect(page.getByRole('dialog', { name: title })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(opener(page, name)).toBeFocused();
  }
});

test('a press beside a dialog closes it, and the page answers at once', async ({ page }) => {
  await opener(page, 'Modal bottom').click();
  await page.mouse.click(20, 300);
  await opener(page, 'Toast success').click({ timeout: 1000 });
  await expect(page.getByRole('status')).toContainText('Copied to the clipboard');
});

const toasts = [
  ['success', 'Copied to the clipboard', 'Close'],
  ['error', 'Connection is unstable', 'Close'],
  ['raised', 'Linh would like to speak', 'Close'],
  ['requireInvite', 'Linh would like to speak', 'Agree'],
  ['updateRequest', 'Do you want to install it?', 'Later'],
  ['chat', 'Teacher Anna', 'Close'],
  ['notification', 'Your lesson starts soon', /^Your lesson starts soon/],
] as const;

test('every toast is read out and goes away by its button', async ({ page }) => {
  const region = page.getByRole('status').filter({ visible: true });
  for (const [type, text, button] of toasts) {
    await opener(page, `Toast ${type}`).click();
    await expect(region).toContainText(text);
    await region.getByRole('button', { name: button }).click();
    await expect(region.getByText(text)).toHaveCount(0);
  }
});

test('news leave the title of a sheet free, and each other', async ({ page }) => {
  await page.setViewportSize({ width: 740, height: 400 });
  await opener(page, 'Toast requireInvite').press('Enter');
  await opener(page, 'Sheet with a list').press('Enter');
  const title = page.getByRole('dialog').getByRole('heading');
  await expect(title).toBeInViewport();
  // The sheet keeps others from pressing it; news come by themselves.
  await page.getByText('Banner error', { exact: true }).dispatchEvent('click');
  const [banner, toast] = [page.getByRole('alert'), page.getByRole('status').getByText('Linh would like to speak')];
  await expect
    .poll(async () => {
      const boxes = await Promise.all([title, banner, toast].map((view) => view.boundingBox()));
      return boxes.every((box, index) => index === 0 || box!.y >= boxes[index - 1]!.y + boxes[index - 1]!.height);
    })
    .toBe(true);
});

test('a chat message leads to the chat', async ({ page }) => {
  await opener(page, 'Toast chat').click();
  await page.getByRole('status').getByText('Teacher Anna').click({ force: true });
  await expect(page.getByRole('dialog', { name: 'Your chat' })).toBeVisible();
});

test('nothing can be pressed while the app is busy', async ({ page }) => {
  await opener(page, 'Loading').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.locator('#root :focus')).toHaveCount(0);
  await expect(opener(page, 'Loading')).toBeFocused();
});

test('a new language reaches every open text at once', async ({ page }) => {
  await opener(page, 'Toast requireInvite').click();
  const picker = page.getByTestId('changeLanguage').last();
  const words = [
    ['Tiếng Việt', 'Đồng ý', 'Điều kiện & Điều khoản'],
    ['Thai', 'ตกลง', 'Terms & Conditions'],
    ['English', 'Agree', 'Terms & Conditions'],
  ] as const;
  for (const [language, agree, terms] of words) {
    await picker.press('Enter');
    await page.getByRole('radio', { name: language }).press('Enter');
    await expect(picker).toBeFocused();
    await expect(page.getByRole('button', { name: agree, exact: true })).toBeVisible();
    await expect(page.getByRole('link', { name: terms }).last()).toBeVisible();
    await expect(picker).toHaveAccessibleName(new RegExp(language));
  }
});

test('arrow keys lead through the pictures of a viewer, and not beyond', async ({ page }) => {
  await opener(page, 'Several pictures').click();
  const pictures = page.getByRole('dialog').getByRole('img', { name: 'Several pictures', includeHidden: true });
  await expect(pictures.first()).toBeAttached();
  const isAt = (place: number) => expect(page.getByRole('img', { name: `${place} / 3` })).toBeVisible();
  await isAt(2);
  for (const [key, at] of [
    ['ArrowRight', 3],
    ['ArrowRight', 3],
    ['ArrowLeft', 2],
  ] as const) {
    await page.keyboard.press(key);
    await isAt(at);
  }
});

test('a tip goes with the next press of a key, on a switch as on a button', async ({ page }) => {
  const tip = page.getByRole('tooltip');
  for (const [control, key] of [
    [page.getByRole('switch', { name: 'Saved: spicy' }), 'Space'],
    [opener(page, 'Toast success'), 'Enter'],
  ] as const) {
    await opener(page, 'What is this?').press('Enter');
    await expect(tip).toBeVisible();
    await control.press(key);
    await expect(tip).toHaveCount(0);
  }
  await expect(page.getByRole('status')).toContainText('Copied to the clipboard');
});

test('an address that is a script opens nothing', async ({ page }) => {
  const title = await page.title();
  await expect(page.getByRole('link', { name: 'a page' })).toHaveCount(1);
  await expect(page.getByRole('link', { name: 'A script' })).toHaveCount(0);
  await page.getByText('A script').click();

  await opener(page, 'Unsafe address').click();
  await expect(page.getByRole('dialog', { name: 'Browser' })).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await page.title()).toBe(title);
});

test('every control has a name, and 44 points for a finger', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 12000 });
  const { count, faults } = await page.evaluate(() => {
    const answers = (control: Element, right = 0, down = 0) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      return control.contains(document.elementFromPoint(x + width / 2 + right, y + height / 2 + down));
    };
    const nameOf = (control: Element) =>
      control.ariaLabel || control.textContent || control.querySelector('[aria-label]')?.ariaLabel;
    const controls = [...document.querySelectorAll('[data-touch=""]:not([aria-disabled="true"])')].filter((control) =>
      answers(control),
    );
    const isRight = (control: Element) =>
      nameOf(control) && [-21, 21].every((away) => answers(control, away) && answers(control, 0, away));
    return { count: controls.length, faults: controls.filter((control) => !isRight(control)).map(nameOf) };
  });
  expect(count).toBeGreaterThan(40);
  expect(faults).toEqual([]);
});
