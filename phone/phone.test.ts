import { describe, expect, onTestFinished, test } from 'vitest';
import { coords } from './expoModules';
import { startWithService } from './startWithService';

/** The marketing service has a field for each kind of phone. */
const linkTo = (place: string) => ({ uri: `zorbin://${place}`, ab_uri: `zorbin://${place}` });

describe.each(['android', 'ios'] as const)('on %s', (kind) => {
  test('a new customer finds food, signs in and orders it', async () => {
    const { press, see, desk, failures } = await startWithService(kind);
    await desk('merchant', 'isOpenDayAndNight', true);
    await press('Later, let me explore the food first.');
    await press('Bánh Mì Bảy Hương');
    await press('Bánh mì thịt nướng');
    await press('Medium');
    await press('Add ·');
    await see('Checkout ·');
    await desk('phone', 'signIn');
    await see('Silver');
    await press('Checkout ·');
    await press('order_button');
    await see('We are looking for a rider');
    await see('Late-night phở');
    expect(failures).toEqual([]);
  });

  test('a list stays as the customer has sorted it', async () => {
    const { press, see, shows, failures } = await startWithService(kind);
    await press('Later, let me explore the food first.');
    for (const step of ['Loved around here', 'Best match', 'Nearest', 'View results']) await press(step);
    await expect.poll(() => shows('View results'), { timeout: 20_000 }).toBe(false);
    await see('Nearest');
    expect(failures).toEqual([]);
  });

  test('an app that the phone draws anew begins at home, and takes orders', async () => {
    const { openCheckout, press, see, openLink, drawAnew, failures } = await startWithService(kind);
    await openCheckout();
    drawAnew();
    await see('Phở Hai Bà');
    openLink('zorbin://merchant?merchantId=com-tam-co-ut');
    await press('Checkout ·');
    await press('order_button');
    await see('We are looking for a rider');
    expect(failures).toEqual([]);
  });

  test('a phone that tells only roughly where it is leaves it to the customer whether the address is right', async () => {
    coords.accuracy = 2000;
    onTestFinished(() => {
      coords.accuracy = 5;
    });
    const { openCheckout, press, see, failures } = await startWithService(kind);
    await openCheckout();
    await press('order_button');
    await see('Deliver to this address');
    expect(failures).toEqual([]);
  });

  test('a customer finds their page, and the wheels that turn to a birthday', async () => {
    const { signIn, press, see, failures } = await startWithService(kind);
    await signIn();
    await press('nav_mypage');
    await see('Nguyễn Thị Lan');
    await press('profile_card');
    await press('Date of birth');
    await see('So that we’ll never forget your birthday');
    for (const part of ['30', 'April', '1996']) await see(part);
    await press('Save');
    await see('My Account');
    expect(failures).toEqual([]);
  });

  test('pushes bring news, and lead to their screens when they are pressed', async () => {
    const { signIn, see, receivePush, pressPush, hasPress, failures } = await startWithService(kind);
    await signIn();
    const ofRider = { sendbird: { channel: { channel_url: 'chat-order-50-rider-hung' }, sender: { name: 'Hùng' }, message: 'Áo mưa!' } };
    receivePush(ofRider);
    receivePush({ push_source: 'FUGU', chat_transaction_id: '12', user_unique_key: ['u_3', 'driver_7'] });
    pressPush(linkTo('merchants/com-tam-co-ut'));
    await see('Cơm tấm sườn');
    pressPush(ofRider);
    await see('raincoat');
    // Otherwise it would open again as the push that has started the app.
    expect(hasPress()).toBe(false);
    expect(failures).toEqual([]);
  });

  test('a push that starts the app opens its screen', async () => {
    const { press, see } = await startWithService(kind, {}, linkTo('merchants/com-tam-co-ut'));
    await press('Later, let me explore the food first.');
    await see('Cơm tấm sườn');
  });
});
