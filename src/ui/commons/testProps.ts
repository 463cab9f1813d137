import type { RouteName } from '@/navigation/routes';

const toPair = (id: string | undefined) => ({ testID: id, accessibilityLabel: id });

/** Names an element for tests and screen readers alike: `<Icon name="Close" {...testProps(RouteName.Basket, 'close_button')} />`. */
export const testProps = (_screen: RouteName, id: string) => toPair(id);

/** Names a part of a view after the view itself: "card" gives "card_image". */
export const extractTestProps = ({ testID }: { readonly testID?: string }, suffix = '') => toPair(testID && suffix ? `${testID}_${suffix}` : testID);
