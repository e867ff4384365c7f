/* react-native-webview 17.1, RNCWebViewModule.java and RNCWebView.mm: pages stay empty. */

export const webView = { shouldStartLoadWithLockIdentifier: () => {} };
