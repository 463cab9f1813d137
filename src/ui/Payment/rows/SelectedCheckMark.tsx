import { Icon } from '@/ui/commons/Icon';

export const SelectedCheckMark = ({ isSelected }: { readonly isSelected: boolean }) =>
  isSelected ? <Icon name="Checked" width={24} height={24} /> : null;
