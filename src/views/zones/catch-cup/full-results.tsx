/*
 * Lists what the cup test yielded and lets people correct its run time. The figures are worked out
 * from the zone at render time, not stored here, so a changed zone brings new ones. aboutZone
 * supplies device and zone and shows another view when the zone is gone, so Figures can count on
 * both.
 */
import { Page, Row, Section } from '@/components/core';
import {
  changeZone,
  getApplicationRate,
  getAverageLowQuarter,
  getDistributionUniformity,
} from '@/data/zones';
import { savingModal, showWhile } from '@/data/form';
import type { PartProps } from '../shown-zone';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { aboutZone } from '../about-zone';
import { average } from '@/util/math';
import { humanizeDuration } from '@/util/time';
import { showModal } from '@/db/core';
import { useT } from '@/locales/core';
import { zoneForm } from '@/data/landscape';

/**
 * Ties the run time row to the modal at the bottom of the page.
 */
const runTimeModal = 'add-catch-cup-runtime';

function Figures({ device, zone }: PartProps) {
  const t = useT();
  // A zone without a test still renders: no volumes gives a count of 0, and the average falls back
  // to 0 as well. With volumes of 10, 20 and 30 the rows show 3 cups and an average of 20.
  const { catch_cup_volumes: volumes = [], catch_cup_run_time: minutes = 0 } = zone;
  // The parameter carries the field's own name so that it can go into the change as it is. The
  // zone is changed first and the form saved after that, with the saving modal up while the save
  // runs. The cup volumes are left alone, so the rows based on them alone keep their values.
  const save = (catch_cup_run_time: number) => {
    changeZone({ device_id: device.id, station: zone.station }, { catch_cup_run_time });
    void showWhile(savingModal, zoneForm.save());
  };
  return (
    <Page>
      <Section>
        <Row
          logId="run-time"
          title={t('watering-wheel.run-time')}
          value={humanizeDuration({ minutes })}
          sign="edit"
          onPress={() => showModal(runTimeModal)}
        />
        <Row title={t('zone.cups.number-of-cups')} value={String(volumes.length)} />
        <Row title={t('zone.cups.average-volume')} value={t('units/ml-2-decimal', average(volumes) ?? 0)} />
        <Row
          title={t('zone.cups.average-low-quarter')}
          value={t('units/ml-2-decimal', getAverageLowQuarter(volumes))}
        />
        <Row
          title={t('zone.cups.distribution-uniformrity')}
          value={t('percent-format', getDistributionUniformity(volumes))}
        />
        <Row
          title={t('catch-cup.application-rate')}
          value={t('units/in-hr:cm-hr', getApplicationRate(zone))}
        />
      </Section>
      <ZoneRunTimeModal
        id={runTimeModal}
        device={device}
        zone={zone}
        runTime={minutes}
        header={t('zone.cups.change-run-time')}
        onAddRuntime={save}
      />
    </Page>
  );
}

/** All figures of the test with measuring cups. */
export const CatchCupFullResultsScreen = aboutZone(Figures);
