import { NavigationService } from '@/navigation/NavigationService';
import { EmptyView } from '@/ui/commons/EmptyView';

type Props = {
  /** The customer has set filters, so the list offers to change these instead of leaving. */
  readonly isFiltered?: boolean;
  readonly target?: string;
  readonly onLeave?: () => void;
};

/** Shown for a list without merchants. */
export function NothingFound({ isFiltered = false, target, onLeave = NavigationService.back }: Props) {
  if (isFiltered) {
    return <EmptyView imageUri="img_prelocation_cat" titleKey="empty.title.filter_not_found" textKey="empty.text.select_other_filters" />;
  }
  const isTag = target === 'tag';
  return (
    <EmptyView
      imageUri="img_prelocation_cat"
      titleKey={isTag ? 'empty.title.no_merchant_nearby' : 'empty.title.merchant_list'}
      textKey={isTag ? 'empty.text.please_try_again_later' : 'empty.text.merchant_list'}
      buttonTextKey="empty.button.merchant_list"
      onPress={onLeave}
    />
  );
}
