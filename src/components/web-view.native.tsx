/*
 * Shows a web page in the platform's web view with cache, storage and shared cookies switched off.
 * Load events reach the caller cut down to address and title, and a failure arrives without
 * details while a translated message is drawn.
 */
import { WebView as PlatformWebView } from 'react-native-webview';
import { Text } from './text';
import { View } from './view';
import type { WebViewProps } from './impl/web-page';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/**
 * Fills the whole place with a background of its own, since the web view's is transparent.
 */
const NotLoaded = () => (
  <View accessibilityRole="alert" style={['absolute-fill', 'center-center', 'bg-app', 'p-20']}>
    <Text style={['base-text', 'text-center']}>{useT()('page-not-loaded')}</Text>
  </View>
);

/** A page of the web within the app. Nothing of the visit is kept. */
export const WebView = ({ source, onLoadStart, onLoad, onError, style }: WebViewProps) => (
  <PlatformWebView
    source={source}
    incognito
    cacheEnabled={false}
    domStorageEnabled={false}
    sharedCookiesEnabled={false}
    thirdPartyCookiesEnabled={false}
    onLoadStart={onLoadStart}
    onLoad={({ nativeEvent: { url, title } }) => onLoad?.({ url, title })}
    onError={() => onError?.()}
    renderError={() => <NotLoaded />}
    style={useTheme().style(['flex-1', 'bg-transparent', style])}
  />
);
