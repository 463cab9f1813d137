import { describe, expect, onTestFinished, test } from 'vitest';
import { update } from './expoModules';
import { startWithService } from './startWithService';

describe.each(['android', 'ios'] as const)('on %s', (kind) => {
  test('a build for customers offers only what it can do', async () => {
    const { press, see, shows, type, desk, openLink, failures } = await startWithService(kind, { environment: 'production', hasAndroidMaps: true });
    await desk('merchant', 'isOpenDayAndNight', true);
    await desk('order', 'isByHand', true);
    await press('Later, let me explore the food first.');
    await see('Phở Hai Bà');
    await press('nav_mypage');
    await press('Sign in');
    await see('Phone number');
    expect(shows('Or continue with')).toBe(false);
    await press('Phone number');
    await type('Phone number', '0901234567');
    await press('Continue');
    await type('Password', 'phobo123');
    await press('LOGIN');
    await see('Nguyễn Thị Lan');

    openLink('zorbin://referral');
    await see("can't create invite links yet");

    await desk('order', 'place');
    openLink('zorbin://orderstatus?orderId=order-61');
    await see('We are looking for a rider');
    for (let step = 0; step < 3; step += 1) await desk('order', 'step');
    await press('reload');
    await press('rider_location');
    await see('marker_rider');
    expect(shows('rider_phone')).toBe(true);
    expect(shows('rider_chat')).toBe(false);
    openLink('zorbin://sendbird-chat?channelId=order-61');
    await see('To call your rider');
    expect(failures).toEqual([]);
  });

  test('a rider writes, and moves on the map', async () => {
    const { signIn, press, see, getProperties, desk, openLink, failures } = await startWithService(kind, { hasAndroidMaps: true });
    await signIn();
    openLink('zorbin://sendbird-chat?channelId=chat-order-50-rider-hung');
    await see('Can I pick it up tomorrow?');
    await desk('chat', 'riderSays', 'Em tới cổng rồi ạ');
    await desk('chat', 'write');
    await see('Em tới cổng rồi ạ');

    await desk('order', 'isByHand', true);
    await desk('order', 'kind', 'cooked later');
    await desk('order', 'place');
    openLink('zorbin://orderstatus?orderId=order-61');
    await see('reload');
    for (let step = 0; step < 3; step += 1) await desk('order', 'step');
    await press('reload');
    await press('rider_location');
    await see('marker_rider');
    const start = getProperties('marker_rider')?.coordinate;
    await expect.poll(() => getProperties('marker_rider')?.coordinate, { timeout: 20_000 }).not.toEqual(start);
    expect(failures).toEqual([]);
  });

  test('an order that fails while the customer looks at another app says so afterwards, and can be sent again', async () => {
    const { openCheckout, press, see, shows, desk, move, failures } = await startWithService(kind);
    await openCheckout();
    await desk('network', 'failingPath', 'orders');
    await desk('network', 'failure', '422');
    await press('order_button');
    move(false);
    await expect.poll(() => failures.length, { timeout: 20_000 }).toBeGreaterThan(0);
    expect(shows('ZORBIN is busy')).toBe(false);
    move(true);
    await see('ZORBIN is busy');
    await desk('network', 'failure', 'none');
    await press('Ok');
    // A second press within a second would be ignored.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await press('order_button');
    await see('We are looking for a rider');
  });

  test('a question that the phone has closed can be asked again', async () => {
    const { signIn, press, see, desk, openLink, drawAnew, failures } = await startWithService(kind);
    await desk('order', 'isByHand', true);
    await signIn();
    await desk('order', 'place');
    openLink('zorbin://orderstatus?orderId=order-61');
    await press('Cancel');
    await see('Do you really want');
    drawAnew();
    if (kind === 'ios') await press('Keep order');
    await see('Phở Hai Bà');
    openLink('zorbin://orderstatus?orderId=order-61');
    await press('Cancel');
    await press('Cancel order');
    await see('cancelled');
    expect(failures).toEqual([]);
  });

  test('an update that has to be taken restarts the app only after a press', async () => {
    update.isOffered = true;
    onTestFinished(() => void Object.assign(update, { isOffered: false, restarts: 0 }));
    const { press, see, move, drawAnew, failures } = await startWithService(kind);
    await see('Update available');
    drawAnew();
    await see('Later, let me explore the food first.');
    expect(update.restarts).toBe(0);
    move(false);
    move(true);
    await press('Continue');
    await expect.poll(() => update.restarts).toBe(1);
    expect(failures).toEqual([]);
  });

  test('a sheet covers no messages', async () => {
    const { press, see, desk, openLink, loseConnection, failures } = await startWithService(kind);
    await desk('merchant', 'isOpenDayAndNight', true);
    await press('Later, let me explore the food first.');
    await see('Phở Hai Bà');
    openLink('zorbin://merchants/lo-banh-co-mai');
    await press('Bánh sinh nhật 16 cm');
    await press('Add ·');
    await press('cart_count');
    await press('One more');
    await see('2 Items');
    await press('One more');
    await see('only 2 items are allowed');
    await desk('vendors', 'sendMessage');
    await press('Later');
    loseConnection();
    await see('Network connection lost!');
    expect(failures).toEqual([]);
  });

  test('an answer that breaks off is a failure, not an empty answer', async () => {
    const { signIn, press, see, shows, desk, openLink, failures } = await startWithService(kind);
    await signIn();
    await desk('network', 'failingPath', 'coupon-wallets');
    await desk('network', 'failure', 'half an answer');
    openLink('zorbin://couponbox');
    await see('TRY AGAIN');
    expect(shows('Nothing here yet')).toBe(false);
    await desk('network', 'failure', 'none');
    await press('TRY AGAIN');
    await see('Phở Hai Bà: 20.000đ off');
    expect(failures).toEqual([]);
  });

  test('screens end at the keyboard, which can stay open from one to the next', async () => {
    const { press, see, type, openKeyboard, closeKeyboard, countSpaces, failures } = await startWithService(kind);
    await press('Later, let me explore the food first.');
    await press('nav_mypage');
    await press('Sign in');
    await see('Phone number');
    openKeyboard();
    await expect.poll(countSpaces).toBeGreaterThan(0);
    closeKeyboard();
    await expect.poll(countSpaces).toBe(0);
    openKeyboard();
    await press('Phone number');
    await type('Phone number', '0901234567');
    const screens = countSpaces();
    await press('Continue');
    await expect.poll(countSpaces, { timeout: 10_000 }).toBeGreaterThan(screens);
    closeKeyboard();
    await expect.poll(countSpaces).toBe(0);
    expect(failures).toEqual([]);
  });

  test.each(kind === 'ios' ? [true] : [true, false])('a guest confirms the address on the map, which moves: %s', async (hasAndroidMaps) => {
    const { press, see, failures } = await startWithService(kind, { hasAndroidMaps });
    await press('Later, let me explore the food first.');
    await press('12 Trần Não');
    await press('map_button');
    await press('confirm_button');
    await see('Phở Hai Bà');
    expect(failures).toEqual([]);
  });
});
