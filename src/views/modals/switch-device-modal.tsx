import { Dialog } from '@/components/core';
import { modalName } from '@/data/active-device';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Says what people wait for while the app turns to another device; after a log-in a whole screen says it. */
export function SwitchDeviceModal() {
  const t = useT();
  if (useRead('forms.download-data') !== undefined) return null;
  return <Dialog id={modalName} title={t('home.switching-device')} activityIndicator />;
}
