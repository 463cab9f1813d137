import { describe, expect, test } from 'vitest';
import { startWithService } from './startWithService';

const PATIENCE = { timeout: 20_000 };

/** Waits for all that is said from one call to the next. */
const listenTo =
  ({ said }: { readonly said: string[] }) =>
  async (...texts: readonly string[]) => {
    await expect.poll(() => said, PATIENCE).toEqual(texts);
    said.length = 0;
  };

describe.each(['android', 'ios'] as const)('on %s', (kind) => {
  test('a customer who can’t see hears what happens, once, and not what screens open with', async () => {
    const { press, see, type, desk, openLink, reader, failures } = await startWithService(kind);
    const hear = listenTo(reader);
    await desk('merchant', 'isOpenDayAndNight', true);
    await press('Phone number');
    await type('Phone number', '0901234567');
    await press('Continue');
    await type('Password', 'phobo12');
    await press('LOGIN');
    await hear('The password you entered is incorrect.');
    await type('Password', 'phobo123');
    await press('LOGIN');
    await see('Phở Hai Bà');

    await desk('order', 'isByHand', true);
    await desk('order', 'place');
    openLink('zorbin://orderstatus?orderId=order-61');
    await see('We are looking for a rider');
    const steps = [
      [],
      ["We've found you a rider\nWe are placing your order"],
      ['Rider picked your order\nRider is starting delivery'],
      ['Delivered'],
    ];
    for (const texts of steps) {
      await desk('order', 'step');
      await press('reload');
      await hear(...texts);
    }

    openLink('zorbin://sendbird-chat?channelId=chat-order-50-rider-hung');
    await type('Enter message', 'Yes');
    await press('Send');
    await hear(expect.stringMatching(/^Nguyễn Văn Hùng: \w/));
    await desk('chat', 'riderSays', 'Dạ');
    for (const answer of ['Nguyễn Văn Hùng: Dạ', 'Nguyễn Văn Hùng: Dạ']) {
      await desk('chat', 'write');
      await hear(answer);
    }
    await desk('network', 'isOffline', true);
    await type('Enter message', 'Hello?');
    await press('Send');
    await hear('Failed. Tap to retry.');
    await desk('network', 'isOffline', false);

    openLink('zorbin://merchants/lo-banh-co-mai');
    await press('Bánh sinh nhật 16 cm');
    await press('Add ·');
    await hear('You just saved 15K!\n1 Item');
    await press('cart_count');
    await see('1 Item');
    await press('One more');
    await hear('2');
    await press('One more');
    await hear('Sorry, only 2 items are allowed for this dish');
    expect(failures).toEqual([]);
  });

  test('the checkout tells its total when that changes, not when it opens, and goes on after a dialog', async () => {
    const { signIn, press, see, shows, desk, openLink, reader, failures } = await startWithService(kind);
    const hear = listenTo(reader);
    await desk('merchant', 'isOpenDayAndNight', true);
    await signIn();
    openLink('zorbin://merchants/com-tam-co-ut');
    await press('Cơm tấm sườn non');
    await press('Add ·');
    await hear('You just saved 10%! 15.000đ off from 100.000đ\n1 Item');
    await press('Checkout ·');
    await press('address');
    await press('Work');
    await hear('80.500đ');

    await press('order_button');
    await press('Change address');
    await expect.poll(() => shows('Deliver to this address'), PATIENCE).toBe(false);
    await press('nav_back');
    await expect.poll(() => shows('ORDER'), PATIENCE).toBe(false);
    await press('Cơm tấm sườn bì chả');
    await press('Add ·');
    await hear(expect.stringContaining('2 Items'));
    await press('Checkout ·');
    await see('order_button');
    await press('Work');
    await press('Home');
    await hear(expect.stringContaining('đ'));
    expect(failures).toEqual([]);
  });

  test('what opens above a screen holds the screen reader, and leaves the keyboard to its field', async () => {
    const { signIn, press, desk, openLink, reader, getKeyboardOwner, failures } = await startWithService(kind);
    const find = (...names: readonly string[]) => expect.poll(reader.getElements, PATIENCE).toEqual(names);
    await press('Continue with Facebook');
    await find('Facebook', 'Lê Phương Thảo Has an account', 'Hoàng Gia Bảo Has no account yet', 'Đỗ Anh Tuấn Has a deleted account', 'Cancel');
    await expect.poll(() => reader.visited, PATIENCE).toEqual(['Facebook']);
    await press('Cancel');
    await expect.poll(reader.getElements, PATIENCE).toContain('Or continue with');
    await signIn();
    await desk('vendors', 'sendMessage');
    await find('What’s for lunch?', '20% off at Phở Hai Bà until 2 pm.', 'Later', 'See menu');
    await expect.poll(() => reader.visited, PATIENCE).toEqual(['Facebook', 'What’s for lunch?']);
    await press('Later');
    await expect.poll(reader.getElements, PATIENCE).toContain('Home');

    openLink('zorbin://sendbird-chat?channelId=chat-order-50-rider-hung');
    await press('Enter message');
    await expect.poll(getKeyboardOwner).toBe('Enter message');
    await press('Add a photo or video');
    await find('Take a photo', 'Take a video', 'Photo library', 'Cancel');
    await expect.poll(() => reader.visited, PATIENCE).toEqual(['Facebook', 'What’s for lunch?', 'Take a photo']);
    await press('Cancel');
    await expect.poll(reader.getElements, PATIENCE).toContain('Enter message');
    expect(getKeyboardOwner()).toBe('Enter message');
    expect(failures).toEqual([]);
  });
});
