import type { RouteName } from '@/navigation/routes';

/** Names an element for tests: `<Icon name="Close" {...testProps('Basket', 'close_button')} />`. */
export const testProps = (_screen: RouteName, id: string) => ({ testID: id });

/** Names a part of a view after the view itself: "card" gives "card_image". */
export const extractTestProps = ({ testID }: { readonly testID?: string }, suffix = '') => ({
  testID: testID && suffix ? `${testID}_${suffix}` : testID,
});
