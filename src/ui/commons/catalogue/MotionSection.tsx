import { useState } from 'react';
import { Animation } from '@/ui/commons/Animation';
import { FrameSequence, loadingImages } from '@/ui/commons/FrameSequence';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { COLUMN, Sample, Samples } from './Samples';

export function MotionSection() {
  const [presses, setPresses] = useState(0);
  return (
    <Samples>
      <Sample name="loadingImages" width={COLUMN}>
        <FrameSequence {...loadingImages} />
      </Sample>
      <Sample name="LOADING_ANIM" width={COLUMN}>
        <Animation name="LOADING_ANIM" />
      </Sample>
      <Sample name="LOADING_DISABLE" width={COLUMN}>
        <View GREY_300 style={{ padding: 12, borderRadius: 8 }}>
          <Animation name="LOADING_DISABLE" />
        </View>
      </Sample>
      <Sample name="PIN_MARKER (press it)" width={COLUMN}>
        <Touchable onPress={() => setPresses(presses + 1)}>
          <Animation name="PIN_MARKER" playOn={presses} />
        </Touchable>
      </Sample>
    </Samples>
  );
}
