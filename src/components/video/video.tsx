import { playerUrl, videoIdOf } from './video-page';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { WebView } from '../documents/web-view';
import { read } from '@/db/core';

interface VideoProps {
  readonly videoId?: string;
  /** The address of the video's page, where its id is not known. */
  readonly url?: string;
  readonly style?: StyleRef;
}

/** A video in its player, as wide as its place. */
export function Video({ url = '', videoId = videoIdOf(url), style }: VideoProps) {
  const uri = playerUrl(videoId);
  // The player wants to know who shows it.
  const headers = { Referer: read('config.web-service-url', '') };
  return (
    <View style={['w-100%', 'bg-black', 'overflow-hidden', { aspectRatio: 16 / 9 }, style]}>
      {uri !== undefined && <WebView source={{ uri, headers }} />}
    </View>
  );
}
