/*
 * Lets people choose which of a device's zones the program in the form waters. Choices act on that
 * program at once, so done merely goes back, while cancel first puts back the run times this
 * device had when the screen opened.
 */
import { Button, OutlineButton, Page, Screen, View } from '@/components/core';
import { runTimesOn, withRunTimesOn } from '@/data/program';
import { ZonesList } from './components/zones-list';
import { changeProgram } from '@/data/program/form';
import { goBack } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface AddZonesScreenProps {
  readonly device_id: string;
}

/** All zones of a device, to choose what the program waters there. */
export function AddZonesScreen({ device_id }: AddZonesScreenProps) {
  const t = useT();
  const device = useRead(['records', 'devices', device_id]);
  const program = useRead('forms.sprinkler-timer-program.data');
  // The function given to useState runs at the first render only, so later edits don't change what
  // cancel restores.
  const [before] = useState(() => program && runTimesOn(program, device_id));
  const cancel = () => {
    changeProgram(edited => withRunTimesOn(edited, device_id, before ?? []));
    goBack();
  };
  const ways = (
    <View style={['row', { gap: 10 }]}>
      <OutlineButton containerStyle="flex-1" onPress={cancel}>
        {t('cancel')}
      </OutlineButton>
      <Button containerStyle="flex-1" onPress={goBack}>
        {t('done')}
      </Button>
    </View>
  );
  return (
    <Screen>
      <Page footer={ways}>
        {device && program && <ZonesList all device={device} program={program} name="add-zone-list" />}
      </Page>
    </Screen>
  );
}
