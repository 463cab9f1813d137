import { type AudioMode, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Vibration } from 'react-native';

const playback: AudioMode = {
  playsInSilentMode: true,
  interruptionMode: 'duckOthers',
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
};

/** Plays a sound once, even on a silenced phone, after a short vibration if asked. Resolves when it starts. Ignores sounds that can't be loaded. */
export async function playSound(address: string, { vibrates = false } = {}) {
  await setAudioModeAsync(playback);
  const player = createAudioPlayer(address);
  let isStarted = false;
  await new Promise<void>((resolve) => {
    player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish, error }) => {
      if (error || didJustFinish) player.remove();
      else if (isLoaded && !isStarted) {
        isStarted = true;
        if (vibrates) Vibration.vibrate(1);
        player.play();
      }
      if (error || isStarted) resolve();
    });
  });
}
