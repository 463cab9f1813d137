import type { Page } from '@playwright/test';
import { type Desk, expect, openAsLan } from './test';

type Fixtures = { readonly page: Page; readonly desk: Desk; readonly openLink: (link: string) => Promise<void> };

/** Opens the parcels as Lan, whose home is the pickup address. */
export async function openParcels({ page, desk, openLink }: Fixtures) {
  await openAsLan(page, desk);
  await openLink('express');
  await expect(page.getByTestId('sender_address')).toContainText('167 Bắc Nam');
}

/** Fills in a parcel with food to Lan's office, up to the checkout. */
export async function fillParcel(fixtures: Fixtures) {
  const { page } = fixtures;
  await openParcels(fixtures);
  await page.getByTestId('destination_address').click();
  await page.getByRole('button', { name: /Bitexco/ }).click();
  await describeParcel(page);
}

/** Goes from the delivery type to the checkout, with the recipient and what is in the parcel. */
export async function describeParcel(page: Page) {
  await page.getByTestId('confirm_delivery_type').click();
  await page.getByTestId('express_continue').click();
  await page.getByTestId('recipient_name').fill('Chị Hạnh');
  await page.getByTestId('recipient_phone').fill('0912345001');
  await page.getByRole('radio', { name: 'Under 5 kg' }).click();
  await page.getByTestId('choice_FOOD').click();
  await page.getByTestId('confirm_delivery_info').click();
  await expect(page.getByTestId('confirm_delivery_info')).toBeHidden();
  await page.getByTestId('express_continue').click();
}
