import { Icon } from '@/ui/commons/Icon';
import { type IconName, IconSet } from '@/ui/commons/icons/IconSet';
import { Sample, Samples } from './Samples';

export function IconSection() {
  return (
    <Samples>
      {(Object.keys(IconSet) as IconName[]).map((name) => (
        <Sample key={name} name={name}>
          <Icon name={name} width={24} height={24} />
        </Sample>
      ))}
    </Samples>
  );
}
