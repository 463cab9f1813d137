import { NavigationService } from '@/navigation/NavigationService';
import { EmptyView } from '@/ui/commons/EmptyView';

/** Nobody near takes what was searched for, or the customer's filters leave nobody. */
export function NothingFound({ target, isFiltered }: { readonly target: string; readonly isFiltered: boolean }) {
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
      onPress={NavigationService.back}
    />
  );
}
