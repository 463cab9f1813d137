import { expect, test } from 'vitest';
import { planFlight, readFlyingCampaign } from './flyingCampaign';

const message = { eventId: 'ghost-hunt', eventKey: 'hal', rewardType: '3' };

test.each([
  ['nothing to say of itself flies as usual', {}, { duration: 12, fps: 5, rewardId: 'hal_3', sheet: undefined, page: undefined }],
  ['numbers that are none', { duration: 'long', fps: '0' }, { duration: 12, fps: 5 }],
  ['numbers', { duration: '4.5', speed: '10' }, { duration: 4.5, speed: 10 }],
  ['a sheet for its reward', { sprite: 'https://a/all.png', objectImage3: 'https://a/3.png' }, { sheet: 'https://a/3.png' }],
  ['a sheet for another reward', { sprite: 'https://a/all.png', objectImage2: 'https://a/2.png' }, { sheet: 'https://a/all.png' }],
  ['a page', { navigate: 'false', uri: 'https://a/prize' }, { page: 'https://a/prize?rewardId=hal_3' }],
  ['frames that can’t be read', { spriteConfigs: '{' }, { animations: { catched: [10, 11] } }],
])('a campaign with %s', (_, extras, expected) => {
  expect(readFlyingCampaign({ ...message, ...extras })).toMatchObject(expected);
});

test('where the service has drawn no reward there is no game', () => {
  expect(readFlyingCampaign({ ...message, rewardType: undefined })).toBeUndefined();
});

test.each([
  ['a usual phone', { width: 375, height: 812, top: 44 }],
  ['the smallest phone', { width: 320, height: 480, top: 0 }],
])('on %s it can be caught wherever it turns', (_, window) => {
  const campaign = readFlyingCampaign(message) ?? expect.fail('No campaign');
  for (const chance of [0, 0.3, 0.5, 0.999]) {
    const { x, y } = planFlight(campaign, window, () => chance);
    expect(Math.min(...y.outputRange)).toBeGreaterThanOrEqual(0);
    expect(Math.max(...y.outputRange)).toBeLessThanOrEqual(window.height - campaign.imageWidth);
    expect(x.outputRange.at(-1)).toBeLessThanOrEqual(window.width - campaign.imageWidth);
  }
});
