import type { RouteName } from '@/navigation/routes';

/** Sets the test id of an element: `<Icon name="Close" {...testProps('Basket', 'close_button')} />`. */
export const testProps = (_screen: RouteName, id: string) => ({ testID: id });

/** Derives the test id of a part from that of its view: "card" gives "card_image". */
export const extractTestProps = ({ testID }: { readonly testID?: string }, suffix = '') => ({
  testID: testID && suffix ? `${testID}_${suffix}` : testID,
});
