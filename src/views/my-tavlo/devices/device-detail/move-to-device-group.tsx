/*
 * Offers the device groups that a device can move to and starts the move to the chosen one. The
 * choices are worked out from the store, so they fill in when the meshes requested on focus
 * arrive. The choice itself is kept in the store for the length of a visit. With nothing to
 * choose, the page says so, but only once the meshes have been loaded.
 */
import { EmptyList, OnceLoaded, Page, RadioList, Screen, View } from '@/components/core';
import { clear, useCursor, useTracked } from '@/db/core';
import { formatAddress, joinPresent } from '@/util/strings';
import { groupName, groupStatus } from '@/data/networking/groups';
import { QuestionPage } from '@/components/page/question-page';
import type { RouteTable } from '@/schema/routes';
import { bridgeForMeshId } from '@/data/device';
import { groupsToMoveTo } from '@/data/networking/groups';
import { loadMeshesOnce } from '@/data/networking/meshes';
import { moveToDeviceGroup } from '@/data/device-settings/move-to-group';
import { t } from '@/locales/core';
import { useT } from '@/locales/core';

const chosenPath = 'forms.device-detail.state.active-mesh-id';

const choicesFor = (deviceId: string) =>
  groupsToMoveTo(deviceId).map(mesh => {
    // A group may have no status, and then the text goes without one.
    const status = groupStatus(mesh);
    const state = status === undefined ? undefined : t(status);
    const count = t('device-group-devices', mesh.devices?.length ?? 0);
    // Two lines: the address of the group's bridge, then the state and the number of devices with
    // a dot between them. A mesh without a list of devices counts as 0.
    const text = joinPresent(
      [formatAddress(bridgeForMeshId(mesh.id)?.address), joinPresent([state, count], ' · ')],
      '\n',
    );
    return { value: mesh.id, title: groupName(mesh), text };
  });

/** Where people choose another hub for a hose timer. */
export function MoveToDeviceGroupScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.move-to-device-group']) {
  const translate = useT();
  const choices = useTracked(() => choicesFor(id));
  const [chosen, choose] = useCursor(chosenPath);
  // The choices can change while the page is open. If the chosen group drops out of them, the
  // button is disabled, though the old id is still in the store.
  const isChosen = choices.some(({ value }) => value === chosen);
  // Clearing on blur makes each visit start with nothing chosen, so a choice made for one device
  // can't carry over to another.
  return (
    <Screen focus={signal => void loadMeshesOnce(signal)} blur={() => clear(chosenPath)}>
      {choices.length > 0 ? (
        <QuestionPage
          question={translate('device-details.choose-device-group')}
          why={translate('device-details.choose-device-group-to-join')}
          next={{
            label: translate('device-details.move'),
            disabled: !isChosen,
            logId: 'move-to-group',
            // The button is disabled without a valid choice; the check for undefined is there for
            // the compiler as well, as moveToDeviceGroup gets an id.
            onPress: () => void (chosen !== undefined && moveToDeviceGroup(id, chosen)),
          }}
        >
          <View style={['card', 'pv-0']}>
            <RadioList
              accessibilityLabel={translate('device-details.choose-device-group')}
              logId="device-group"
              value={chosen}
              onValueChange={choose}
              choices={choices}
            />
          </View>
        </QuestionPage>
      ) : (
        <Page>
          <OnceLoaded type="meshes" params={undefined}>
            <EmptyList
              title={translate('device-details.no-device-groups')}
              text={translate('device-details.no-device-groups.text')}
            />
          </OnceLoaded>
        </Page>
      )}
    </Screen>
  );
}
