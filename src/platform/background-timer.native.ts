import { BackgroundTimer } from 'react-native-nitro-bg-timer';

export function runInBackground(run: () => void, ms: number): () => void {
  const timer = BackgroundTimer.setTimeout(run, ms);
  return () => BackgroundTimer.clearTimeout(timer);
}
