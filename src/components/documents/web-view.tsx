import type { WebPage, WebViewProps } from './web-page';
import { useEffect, useRef } from 'react';
import { View } from '../view';
import { isPlainObject } from '@/util/equal';
import { platformOs } from '@/platform/device';

const isPage = (data: unknown): data is WebPage =>
  isPlainObject(data) && typeof data.url === 'string' && typeof data.title === 'string';

/** Android gives a page without a title its address as one. */
const titled = ({ url, title }: WebPage): WebPage =>
  title === '' && platformOs === 'android' ? { url, title: url } : { url, title };

/** A browser doesn't tell what a frame of another server shows: such a page says it itself, by a message. */
export function WebView({ source, onLoadStart, onLoad, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = 'uri' in source ? source.uri : undefined;

  useEffect(() => {
    onLoadStart?.();
    const hear = ({ source: sender, data }: MessageEvent<unknown>) => {
      if (sender === frame.current?.contentWindow && isPage(data)) onLoad?.(titled(data));
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
    // eslint-disable-next-line react/exhaustive-deps -- a new page begins with a new address only
  }, [address]);

  return (
    <View style={['flex-1', style]}>
      <iframe
        ref={frame}
        title={address ?? 'document'}
        src={address}
        srcDoc={'html' in source ? source.html : undefined}
        onLoad={() => onLoad?.({ url: address ?? 'about:blank', title: '' })}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
