import { Picture } from '@/ui/commons/Picture';
import { type PictureName, scenes } from '@/ui/commons/pictures/scenes';
import { COLUMN, Sample, Samples } from './Samples';

/** Two fit side by side on a phone. */
const LARGEST = 170;

export function PictureSection() {
  return (
    <Samples>
      {(Object.keys(scenes) as PictureName[]).map((name) => {
        const width = Math.min(scenes[name]?.size[0] ?? LARGEST, LARGEST);
        return (
          <Sample key={name} name={name} width={Math.max(width, COLUMN)}>
            <Picture name={name} width={width} />
          </Sample>
        );
      })}
    </Samples>
  );
}
