import { ActivityIndicator, Screen, View, WebView } from '@/components/core';
import type { LinkParams, PageParams } from '@/schema/routes';
import { finishAuth, hasAuthCode, leavePartner } from '@/data/partners/link';
import { useRef, useState } from 'react';
import type { WebPage } from '@/components/documents/web-page';

const sourceOf = ({ html, uri = 'about:blank' }: PageParams) => (html === undefined ? { uri } : { html });

/** A page of the web, or one that the app brings along. */
export const HtmlScreen = (page: PageParams) => (
  <Screen>
    <WebView source={sourceOf(page)} />
  </Screen>
);

/** A partner's page on which people let the app see their records there. Once they have, it leads on. */
export function HtmlScreenWithAuth({ 'on-auth-finished-path': path, ...page }: LinkParams) {
  const [isBusy, setBusy] = useState(false);
  const isFinished = useRef(false);

  function follow(loaded: WebPage): void {
    if (isFinished.current) return;
    isFinished.current = path !== undefined && hasAuthCode(loaded);
    setBusy(isFinished.current);
    if (path !== undefined && isFinished.current) void finishAuth(path);
  }

  return (
    <Screen blur={leavePartner}>
      <WebView
        source={sourceOf(page)}
        onLoadStart={() => setBusy(true)}
        onLoad={follow}
        onError={() => setBusy(isFinished.current)}
      />
      {isBusy && (
        <View style={['absolute-fill', 'center-center', 'bg-app']}>
          <ActivityIndicator />
        </View>
      )}
    </Screen>
  );
}
