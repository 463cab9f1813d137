/*
 * Tests parcels from the form through the booking to the arrival or the cancellation. The helpers
 * bring the app to an empty form or to a checkout that is filled in, and the tests go on from
 * there. Some check that a booking happens once and at the price shown, others that what was typed
 * survives a detour, a failed request or another language. The last two let the desk send the
 * parcel and follow it from the list of ongoing orders.
 */
import { fillParcel, openParcels } from './fillParcel';
import { changeLanguage, expect, stopClock, test } from './test';

test('a parcel is booked once and for the total of the checkout, also when the answer is lost', async ({
  page,
  desk,
  openLink,
  request,
  baseURL,
}) => {
  const total = page.getByTestId('total_price');
  await fillParcel({ page, desk, openLink });
  await expect(total).toHaveText('20.500đ');
  // Goes back from the checkout to the form to add the amount. The higher price has to show there
  // and then at the checkout too: 20.500đ plus 6.000đ is 26.500đ, and the coupon takes 10.000đ
  // off, which leaves 16.500đ.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByTestId('cod_actionsheet').click();
  await page.getByTestId('amount_input').fill('600000');
  await page.getByTestId('confirm_cod').click();
  await expect(page.getByText('26.500đ')).toBeVisible();
  await page.getByTestId('express_continue').click();
  await expect(total).toHaveText('26.500đ');
  await page.getByTestId('coupon').click();
  await page.getByRole('button', { name: 'Use', exact: true }).first().click();
  await expect(total).toHaveText('16.500đ');

  await desk('network', 'costlyAnswer', 'with 500');
  await page.getByTestId('book_button').dblclick();
  // The log is read once, so the booking has to be over first. The button disappears although the
  // answer was an error, which shows that the app found out about its booking.
  await expect(page.getByTestId('book_button')).toBeHidden();
  const log: readonly { readonly method: string; readonly path: string }[] = await (await request.get(`${baseURL}/desk/log`)).json();
  expect(log.filter(({ method, path }) => method === 'POST' && path === '/v3/bookings')).toHaveLength(1);
});

test('back from the payment methods with the same one, the second press on “CONFIRM” books nothing', async ({ page, desk, openLink }) => {
  const book = page.getByTestId('book_button');
  await fillParcel({ page, desk, openLink });
  // No other method is chosen on the way, so nothing about the parcel changes and the price need
  // not be asked for again. The booking button can therefore be ready at once, right under the
  // second press.
  await page.getByTestId('payment_method').click();
  await stopClock(page);
  await page.getByTestId('confirm_button').tap();
  await expect(book).toBeVisible();
  // A person’s pace: a browser ignores faster presses by itself.
  await page.clock.runFor(600);
  // `force` makes the tap land without waiting for the button to be ready. The button has to
  // survive it: the normal click below still needs it, and that one books.
  await book.tap({ force: true });
  await page.clock.resume();
  await book.click();
  await expect(page.getByRole('heading', { name: 'Looking for a rider' })).toBeVisible();
});

test('another language and a look at a food checkout leave the parcel as it was filled in', async ({ page, desk, openLink }) => {
  await fillParcel({ page, desk, openLink });
  await page.getByTestId('payment_method').click();
  await page.getByRole('radio', { name: 'Cash by recipient' }).click();
  await page.getByTestId('confirm_button').click();
  await expect(page.getByTestId('payment_method')).toContainText('Cash by recipient');
  await changeLanguage(page, 'vi');
  await expect(page.getByRole('heading', { name: 'Chi tiết giao hàng' }).last()).toBeVisible();
  await expect(page.getByText('Chị Hạnh • 0912345001').last()).toBeVisible();
  await changeLanguage(page, 'en');

  await openLink('merchant?merchantId=pho-hai-ba');
  await page.getByRole('button', { name: /^Checkout · / }).click();
  await expect(page.getByTestId('order_button')).toBeVisible();
  // The parcel's form is still open underneath and has a payment method of its own, so `last()`
  // picks the one of the food checkout. It shows “Cash” and must not take over the choice made for
  // the parcel.
  await expect(page.getByTestId('payment_method').last()).toHaveText('Cash');
  // Closes the checkout and then the merchant. Each has to be gone before the next step back, or
  // the second could come too early. After that a single payment method is left, and `last()` is
  // no longer needed.
  for (const closed of ['order_button', 'cart_count']) {
    await page.goBack();
    await expect(page.getByTestId(closed)).toBeHidden();
  }
  await expect(page.getByTestId('payment_method')).toContainText('Cash by recipient');
  await expect(page.getByTestId('coupon_strip')).toContainText('off a parcel');
});

test('a number is pasted as it stands in a message and changed in its middle, and stays when the saved address gets a note', async ({
  page,
  desk,
  openLink,
}) => {
  await openParcels({ page, desk, openLink });
  await page.getByTestId('destination_address').click();
  await page.getByRole('button', { name: /Bitexco/ }).click();
  await page.getByTestId('confirm_delivery_type').click();
  await page.getByTestId('express_continue').click();
  const phone = page.getByTestId('recipient_phone');
  await phone.focus();
  await page.keyboard.insertText('+84 0901 234 567');
  // The spaces go, and so does the 0 that follows the country code.
  await expect(phone).toHaveValue('+84901234567');
  // The number has 12 characters, so eight steps to the left put the caret after the 4th, the 9.
  // Backspace removes it and 7 takes its place. If the field threw the caret to the end while it
  // tidied the number, the 7 would land there instead.
  for (let digits = 0; digits < 8; digits += 1) await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await expect(phone).toHaveValue('+84701234567');

  await page.getByTestId('recipient_address_input').click();
  await page.getByText('Edit', { exact: true }).click();
  await page
    .getByRole('button', { name: /^Work / })
    .last()
    .click();
  await page.getByLabel('Address Remarks').fill('Gate 9');
  const save = page.getByRole('button', { name: 'SAVE' });
  await save.click();
  await expect(save).toBeHidden();
  // Two screens lie between the saved address and the form. Waiting for each heading to go keeps
  // the steps back from running into each other.
  for (const heading of ['My Address', 'Select Location']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: heading })).toBeHidden();
  }
  // The form takes over the new note of the address, but the number typed before must stay.
  await expect(page.getByTestId('recipient_note')).toHaveValue('Gate 9');
  await expect(phone).toHaveValue('+84701234567');
});

test('a form that is half filled in is left only after a question', async ({ page, desk, openLink }) => {
  const name = page.getByTestId('recipient_name');
  const question = page.getByRole('alertdialog');
  await openParcels({ page, desk, openLink });
  await page.getByTestId('destination_address').click();
  await page.getByRole('button', { name: /Bitexco/ }).click();
  await page.getByTestId('confirm_delivery_type').click();
  await page.getByTestId('express_continue').click();
  await name.fill('Chị Hạnh');
  // The form can be left with the browser's back and with Escape, and both have to ask. “Stay” is
  // tried on the first and “Leave” on the second, so the form is still filled in for the second
  // question.
  await page.goBack();
  await question.getByRole('button', { name: 'Stay' }).click();
  await expect(question).toBeHidden();
  await expect(name).toHaveValue('Chị Hạnh');
  await page.keyboard.press('Escape');
  await question.getByRole('button', { name: 'Leave' }).click();
  await expect(name).toBeHidden();
  await expect(page.getByTestId('express_continue')).toBeVisible();
});

test('where no rider goes, or no price can be had, nothing can be booked until that is mended', async ({ page, desk, openLink }) => {
  const next = page.getByTestId('express_continue');
  await openParcels({ page, desk, openLink });
  await page.getByTestId('destination_address').click();
  await page.getByRole('textbox').fill('Quoc lo 1');
  await page.getByText('Quốc lộ 1', { exact: true }).first().click();
  await page.getByTestId('confirm_button').click();
  await expect(page.getByText('Delivery distance is too long').last()).toBeVisible();
  // The address was accepted but has no price, so the way on stays closed even though both ends
  // are chosen.
  await expect(next).toBeDisabled();
  await page.getByRole('button', { name: 'Gotcha' }).click();

  await page.getByTestId('destination_address').click();
  const work = page.getByRole('button', { name: /^Work / });
  // The saved addresses have to be loaded before the network is cut. What fails then is the price,
  // not the list.
  await work.waitFor();
  await desk('network', 'isOffline', true);
  await work.click();
  const deliveryType = page.getByTestId('delivery_type');
  await expect(deliveryType).toContainText('TRY AGAIN');
  await expect(next).toBeDisabled();
  await desk('network', 'isOffline', false);
  // The line that shows the failure is also the button that asks again.
  await deliveryType.click();
  await page.getByTestId('confirm_delivery_type').click();
  await expect(next).toBeEnabled();
});

test('a parcel is followed from among the ongoing orders, and cancelled with a reason', async ({ page, desk, openLink }) => {
  await openParcels({ page, desk, openLink });
  await desk('express', 'send');
  await openLink('OngoingOrderHistoryContainer');
  await page.getByTestId('order_history_item').filter({ hasText: 'Express' }).click();
  await expect(page.getByRole('heading', { name: 'Looking for a rider' })).toBeVisible();
  // The desk moves the parcel on, and the reload button brings the new state to the screen that is
  // already open.
  await desk('express', 'step');
  await page.getByTestId('reload').click();
  await expect(page.getByRole('heading', { name: 'Rider is picking up item' })).toBeVisible();
  await expect(page.getByTestId('rider_name')).toBeVisible();

  const cancel = async () => {
    await page.getByTestId('Cancel booking').click();
    await page.getByRole('radio', { name: 'Other reasons' }).click();
    // “Other reasons” needs words, so it can't be sent without them. On the second call this also
    // shows that the form starts empty again.
    await expect(page.getByTestId('submit_cancel_reason')).toBeDisabled();
    await page.getByRole('textbox', { name: 'Please enter reason.' }).fill('I bring it myself');
    await page.getByTestId('submit_cancel_reason').click();
  };
  // The first try fails for want of a network and has to end in a message, with the booking still
  // there. The second goes through the same steps from the start.
  await desk('network', 'isOffline', true);
  await cancel();
  await page.getByRole('alertdialog').getByRole('button').click();
  await desk('network', 'isOffline', false);
  await cancel();
  await expect(page.getByTestId('end_reason')).toHaveText('I bring it myself');
  await expect(page.getByTestId('Cancel booking')).toBeHidden();
});

test('the rider of a parcel is seen on the map, rides on, and arrives', async ({ page, desk, openLink }) => {
  await openParcels({ page, desk, openLink });
  await desk('express', 'send');
  for (let step = 0; step < 2; step += 1) await desk('express', 'step');
  await openLink('OngoingOrderHistoryContainer');
  await page.getByTestId('order_history_item').filter({ hasText: 'Express' }).click();
  await page.getByTestId('rider_location').click();
  for (const marker of ['marker_from', 'marker_to', 'marker_rider']) await expect(page.getByTestId(marker)).toBeInViewport();

  const rider = page.getByTestId('marker_rider');
  const before = await rider.boundingBox();
  // Nothing is pressed here: the marker has to move by itself. The position is read again and
  // again until it differs from the first one.
  await expect.poll(async () => (await rider.boundingBox())?.x).not.toBe(before?.x);
  // The third step of the desk brings the parcel to its end, which the app tells in a dialog once
  // it is reloaded.
  await desk('express', 'step');
  await page.getByTestId('reload').last().click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByTestId('contact_support')).toBeVisible();
});
