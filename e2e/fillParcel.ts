import type { Page } from '@playwright/test';
import { type Desk, expect } from './test';

type Fixtures = { readonly page: Page; readonly desk: Desk; readonly openLink: (link: string) => Promise<void> };

/** Lan sends food from her home to her office: all that there is to fill in, up to the checkout. */
export async function fillParcel({ page, desk, openLink }: Fixtures) {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').waitFor();
  await desk('phone', 'signIn');
  await expect(page.getByTestId('cart_badge')).toHaveText('4');
  await openLink('express');
  await page.getByTestId('sender_address').click();
  await page.getByRole('button', { name: /^Home / }).click();
  await page.getByTestId('destination_address').click();
  await page.getByRole('button', { name: /^Work / }).click();
  await page.getByTestId('confirm_delivery_type').click();
  await page.getByTestId('express_continue').click();
  await page.getByTestId('recipient_name').fill('Chị Hạnh');
  await page.getByTestId('recipient_phone').fill('0912345001');
  await page.getByTestId('choice_UNDER_5').click();
  await page.getByTestId('choice_FOOD').click();
  await page.getByTestId('confirm_delivery_info').click();
  await expect(page.getByTestId('confirm_delivery_info')).toBeHidden();
  await page.getByTestId('express_continue').click();
}
