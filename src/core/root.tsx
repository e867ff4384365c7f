import { getLocale, setLocale } from '@/locales/common';
import { init, write } from '@/db/core';
import { GalleryScreen } from '@/views/gallery/core';
import { ModalHost } from '@/components/modal/host';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from '@/styles/core';
import { build } from '@/config/settings';
import { useColorScheme } from 'react-native';
import { useEffect } from 'react';

void init(build.environment);
setLocale(getLocale());

export function Root() {
  const scheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  useEffect(() => write('system.color_scheme', scheme), [scheme]);
  return (
    <SafeAreaProvider>
      <ThemeProvider>
        <GalleryScreen />
        <ModalHost />
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
