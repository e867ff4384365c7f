import { Notice, Page, Screen, Section, SwitchField, TextButton, View, useField } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { accountForm, writeUserForm } from '@/data/account';
import { read, useTracked } from '@/db/core';
import { getDevice } from '@/data/active-device/alternative';
import { openSettings } from '@/platform/linking';
import { useIsBarred } from '@/components/hooks/barred';

const masterKey = 'push_notifications';

/** What the cloud can write to people about, in the order in which they are asked. */
const kinds = [
  ['notify_rain_delay', 'home.rain-delay'],
  ['notify_freeze_delay', 'my-tavlo.account-settings.freeze-delay'],
  ['notify_watering_in_progress', 'notifications.watering-in-progress'],
  ['notify_watering_complete', 'watering-complete'],
  ['notify_device_fault', 'device-fault'],
  ['notify_mode_change', 'notifications.mode-change'],
] as const satisfies readonly (readonly [string, TextKey])[];

const usePreference = (name: string) =>
  useField(['forms', 'my-tavlo', 'tavlo-account', 'data', 'preferences', name]);

interface NotificationSwitchProps {
  readonly name: string;
  readonly label: TextKey;
}

/** While people want no messages at all, none of the kinds is on; what they chose comes back with the rest. */
function NotificationSwitch({ name, label }: NotificationSwitchProps) {
  const isOn = usePreference(masterKey).value === true;
  const { value, onValueChange } = usePreference(name);
  const isMaster = name === masterKey;
  return (
    <View style="pv-4">
      <SwitchField
        label={useT()(label)}
        logId={name}
        value={(isOn || isMaster) && value === true}
        disabled={!isOn && !isMaster}
        onValueChange={onValueChange}
      />
    </View>
  );
}

const path = 'forms.my-tavlo.tavlo-account.data.preferences';

/** What people should know who want no messages, or no kind of them. */
function warning(): TextKey | undefined {
  const preferences = read(path);
  if (preferences === undefined) return undefined;
  if (preferences[masterKey] !== true)
    return getDevice('flood_sensor') === undefined ? undefined : 'notifications.no-alarms';
  return kinds.every(([name]) => preferences[name] !== true) ? 'notifications.choose-some' : undefined;
}

/** Who wants messages, but has told their phone otherwise, would hear of nothing. */
function NotAllowed() {
  const t = useT();
  const isOn = usePreference(masterKey).value === true;
  const isBarred = useIsBarred();
  if (!isOn || !isBarred) return null;
  return (
    <>
      <Notice look="warning">{t('notifications.not-allowed')}</Notice>
      <TextButton logId="open-settings" onPress={() => void openSettings()}>
        {t('app-settings')}
      </TextButton>
    </>
  );
}

/** What people want to hear of from their garden. It is saved as they leave. */
export function NotificationsScreen() {
  const t = useT();
  const warned = useTracked(warning);
  return (
    <Screen focus={writeUserForm} blur={() => void accountForm.save()}>
      <Page>
        <Section>
          <NotificationSwitch name={masterKey} label="enable-notifications" />
        </Section>
        <NotAllowed />
        {warned !== undefined && <Notice look="warning">{t(warned)}</Notice>}
        <Section title={t('specific-notifications')}>
          {kinds.map(([name, label]) => (
            <NotificationSwitch key={name} name={name} label={label} />
          ))}
        </Section>
      </Page>
    </Screen>
  );
}
