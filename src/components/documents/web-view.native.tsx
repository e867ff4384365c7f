import { NotLoaded } from './not-loaded';
import { WebView as PlatformWebView } from 'react-native-webview';
import type { WebViewProps } from './web-page';
import { useTheme } from '@/styles/core';

/** A page of the web within the app. Nothing of the visit is kept. */
export const WebView = ({ source, onLoadStart, onLoad, onError, style }: WebViewProps) => (
  <PlatformWebView
    source={source}
    incognito
    cacheEnabled={false}
    domStorageEnabled={false}
    sharedCookiesEnabled={false}
    thirdPartyCookiesEnabled={false}
    // Videos play where they stand, and over all of the screen if people wish.
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    onLoadStart={onLoadStart}
    onLoad={({ nativeEvent: { url, title } }) => onLoad?.({ url, title })}
    onError={() => onError?.()}
    renderError={() => <NotLoaded />}
    style={useTheme().style(['flex-1', 'bg-transparent', style])}
  />
);
