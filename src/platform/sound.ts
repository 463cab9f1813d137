import { type AudioMode, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Vibration } from 'react-native';

const playback: AudioMode = {
  playsInSilentMode: true,
  interruptionMode: 'duckOthers',
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
};

/** Plays a sound once, though the phone be silent; with a short vibration first if asked. Over when the sound begins. What can't be loaded isn't played. */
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
