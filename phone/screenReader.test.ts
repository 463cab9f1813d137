import { describe, expect, test } from 'vitest';
import { startWithService } from './startWithService';

const PATIENCE = { timeout: 20_000 };

describe.each(['android', 'ios'] as const)('on %s', (kind) => {
  test('a customer who can’t see hears what happens, once, and not what screens open with', async () => {
    const { press, see, type, desk, openLink, reader, failures } = await startWithService(kind);
    /** All that was said since the last time. */
    const hear = async (...texts: readonly string[]) => {
      await expect.poll(() => reader.said, PATIENCE).toEqual(texts);
      reader.said.length = 0;
    };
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

    openLink('zorbin://merchants/lo-banh-co-mai');
    await press('Bánh sinh nhật 16 cm');
    await press('Add ·');
    await hear('You just saved 15K!');
    await press('cart_count');
    await see('1 Item');
    await press('One more');
    await hear('2');
    await press('One more');
    await hear('Sorry, only 2 items are allowed for this dish');
    expect(failures).toEqual([]);
  });

  test('what opens above a screen holds the screen reader, and leaves the keyboard to its field', async () => {
    const { signIn, press, desk, openLink, reader, getKeyboardOwner, failures } = await startWithService(kind);
    const find = (...names: readonly string[]) => expect.poll(reader.getElements, PATIENCE).toEqual(names);
    await press('Continue with Facebook');
    await find('Facebook', 'Lê Phương Thảo Has an account', 'Hoàng Gia Bảo Has no account yet', 'Đỗ Anh Tuấn Has a deleted account', 'Cancel');
    await press('Cancel');
    await expect.poll(reader.getElements, PATIENCE).toContain('Or continue with');
    await signIn();
    await desk('vendors', 'sendMessage');
    await find('What’s for lunch?', '20% off at Phở Hai Bà until 2 pm.', 'Later', 'See menu');
    await expect.poll(() => reader.visited, PATIENCE).toEqual(['What’s for lunch?']);
    await press('Later');
    await expect.poll(reader.getElements, PATIENCE).toContain('Home');

    openLink('zorbin://sendbird-chat?channelId=chat-order-50-rider-hung');
    await press('Enter message');
    await expect.poll(getKeyboardOwner).toBe('Enter message');
    await press('Add a photo or video');
    await find('Take a photo', 'Take a video', 'Photo library', 'Cancel');
    await expect.poll(() => reader.visited, PATIENCE).toEqual(['What’s for lunch?', 'Take a photo']);
    await press('Cancel');
    await expect.poll(reader.getElements, PATIENCE).toContain('Enter message');
    expect(getKeyboardOwner()).toBe('Enter message');
    expect(failures).toEqual([]);
  });
});
