import { Text } from '@/ui/commons/Text';
import { DSTypography, type TypographyName } from '@/ui/commons/theme';
import { Sample, Samples } from './Samples';

export function TextSection() {
  return (
    <Samples>
      {(Object.keys(DSTypography) as TypographyName[]).map((name) => (
        <Sample key={name} name={name} width="100%">
          <Text {...{ [name]: true }}>Phở bò tái chín 65.000đ</Text>
        </Sample>
      ))}
    </Samples>
  );
}
