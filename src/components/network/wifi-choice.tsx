/*
 * Shows the chosen network as a button that opens a list of those in reach, with the password
 * field below it unless the network is open. The choice lives in the parent's `value`; this code
 * looks it up among `networks` at each render and marks its row by identity. A press on another
 * row closes the list and replaces the whole form, while typing a password changes only that key.
 */
import type { AccessPoint, WifiForm } from '@/schema/network';
import { apListModal, withRememberedPassword } from '@/data/networking/wifi';
import { closeModal, showModal } from '@/db/core';
import { Dialog } from '../modal/dialog';
import { FlatList } from '../lists/flat-list';
import { Icon } from '../icons/icon';
import { PasswordField } from '../inputs/special-fields';
import { Pressable } from '../pressable';
import { RadioSelection } from '../rows/radio-list';
import { RememberWifi } from './remember-wifi';
import { RssiIcon } from '../status/rssi-icon';
import { Text } from '../text';
import { View } from '../view';
import { isEqual } from '@/util/equal';
import { rssiStrength } from '@/util/signal';
import { securityName } from '@/models/wifi-security';
import { useT } from '@/locales/core';

interface WifiChoiceProps {
  /** What the device hears, the strongest first. */
  readonly networks: readonly AccessPoint[];
  readonly value: WifiForm;
  readonly onValueChange: (form: WifiForm) => void;
  /** What is wrong with the password. */
  readonly error?: string | undefined;
  /** The return key of the password. */
  readonly onSubmit?: () => void;
}

/**
 * A network is known by name and security together, so an open `Home` and a secured `Home` are two
 * different choices. The password plays no part, so typing one doesn't undo the choice.
 */
const isSame = ({ ssid, sec_type }: WifiForm, network: AccessPoint) =>
  isEqual([ssid, sec_type], [network.ssid, network.sec_type]);

const Strength = ({ rssi }: Pick<AccessPoint, 'rssi'>) => (
  <RssiIcon strength={rssiStrength('wifi', rssi)} style="text-text" />
);

interface NetworkRowProps {
  readonly network: AccessPoint;
  readonly isChosen: boolean;
  /** Another network has the same name. */
  readonly isAmbiguous: boolean;
  readonly onPress: () => void;
}

function NetworkRow({ network: { ssid, sec_type, rssi }, isChosen, isAmbiguous, onPress }: NetworkRowProps) {
  const t = useT();
  // The security is worked out only for names that occur more than once, where it is what tells
  // the rows apart.
  const security = isAmbiguous ? securityName(sec_type) : undefined;
  // An open network says that it needs no password even if its name is unique. Of the others, only
  // those with a shared name get a second line; for the rest this is undefined and the line is
  // left out.
  const more = sec_type === 'open' ? 'onboarding.ap.connect.no-password' : security;
  return (
    <Pressable
      logId="ap-list-item"
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={['row', 'align-center', 'ph-20', 'pv-10', { gap: 12, minHeight: 52 }]}
    >
      <Strength rssi={rssi} />
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="base-text">{ssid}</Text>
        {more !== undefined && <Text style="text-muted">{t(more)}</Text>}
      </View>
      <RadioSelection selected={isChosen} />
    </Pressable>
  );
}

/** The Wi-Fi that a device shall join, out of those that it hears, with its password. */
export function WifiChoice({ networks, value, onValueChange, error, onSubmit }: WifiChoiceProps) {
  const t = useT();
  // This is the list's own object, not a copy, which is why the rows and the line below can
  // compare with `===`. It is undefined before a choice and when the chosen network isn't in the
  // list; the button then has no strength icon but still shows the name in `value`, if there is
  // one.
  const chosen = networks.find(network => isSame(value, network));
  // Relies on the strongest network coming first. The check for undefined matters with an empty
  // list: there `chosen` and `networks[0]` are both undefined and would count as equal.
  const isStrongest = chosen !== undefined && chosen === networks[0];
  return (
    <View style={['card', { gap: 12 }]}>
      <Pressable
        logId="wifi-ap-item-selector"
        accessibilityHint={t('device-details.update-wi-fi-settings.select')}
        onPress={() => showModal(apListModal)}
        style={['row', 'align-center', { gap: 12, minHeight: 44 }]}
      >
        {chosen && <Strength rssi={chosen.rssi} />}
        <View style={['flex-1', { gap: 2 }]}>
          <Text style={['base-text', 'semibold']}>
            {value.ssid ?? t('device-details.update-wi-fi-settings.select')}
          </Text>
          {isStrongest && <Text style="text-muted">{t('onboarding.ap.connect.strongest')}</Text>}
        </View>
        <Icon name="menu-down" style="text-muted" accessibilityLabel="" />
      </Pressable>
      {value.sec_type !== 'open' && (
        <PasswordField
          // The password is that of a house, not of an account.
          autoComplete="off"
          value={value.password}
          onValueChange={password => onValueChange({ ...value, password })}
          error={error}
          onSubmit={onSubmit}
        />
      )}
      {value.sec_type !== 'open' && <RememberWifi />}
      <Dialog
        id={apListModal}
        title={t('device-details.update-wi-fi-settings.select')}
        sheet
        scrolls={false}
        contentStyle={['ph-0', 'pt-0', 'pb-0']}
      >
        <FlatList
          accessibilityRole="radiogroup"
          style="flex-grow-0"
          data={networks}
          keyExtractor={({ ssid, sec_type }) => `${sec_type} ${ssid}`}
          renderItem={({ item: network }) => (
            <NetworkRow
              network={network}
              isChosen={network === chosen}
              isAmbiguous={networks.some(other => other !== network && other.ssid === network.ssid)}
              onPress={() => {
                closeModal(apListModal);
                // A press on the row already chosen only closes the list, so a password typed for
                // it stays. Any other row starts a form made from that network alone, with nothing
                // carried over from the old `value`.
                if (network !== chosen) onValueChange(withRememberedPassword(network));
              }}
            />
          )}
        />
      </Dialog>
    </View>
  );
}
