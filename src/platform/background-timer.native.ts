import { BackgroundTimer } from 'react-native-nitro-bg-timer';

/** Where the phone's own timer fails, an ordinary one does it as soon as the phone lets the app run. */
export function runInBackground(run: () => void, ms: number): () => void {
  try {
    const timer = BackgroundTimer.setTimeout(run, ms);
    return () => BackgroundTimer.clearTimeout(timer);
  } catch {
    const timer = setTimeout(run, ms);
    return () => clearTimeout(timer);
  }
}
