import {
  Dialog,
  HelpOn,
  NavRightButton,
  NumberField,
  Page,
  Row,
  Section,
  Text,
  TextButton,
  View,
} from '@/components/core';
import {
  type EditableItem,
  computedItems,
  editableItemDetails,
  landscapeOf,
  resetLandscape,
  smartLandscapeDescriptionPrefix,
} from '@/data/landscape';
import { clamp, toPrecision } from '@/util/math';
import { clear, closeModal, showModal, useCursor, useRead, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { useT } from '@/locales/core';

const editPath = 'common.editable.smart-attributes-advanced-details-items';
const resetModal = 'smart-attributes-reset-defaults';
const prefix = 'smart-attributes.advanced';

/** Lets people change the figures, and shows them again as they are. */
export function EditButton() {
  const t = useT();
  const [isEditing = false, setEditing] = useCursor(editPath);
  return (
    <NavRightButton logId="edit-figures" onPress={() => setEditing(!isEditing)}>
      {t(isEditing ? 'done' : 'edit')}
    </NavRightButton>
  );
}

const asPercent = (share: number | undefined) =>
  share === undefined ? undefined : toPrecision(100 * share, 2);

/** A figure to change, with what it is below its field. */
function EditableFigure({ title, path, unit }: EditableItem) {
  const t = useT();
  const value = useRead(`${smartLandscapeDescriptionPrefix}.${path}`);
  const set = (next: number | undefined) => write(`${smartLandscapeDescriptionPrefix}.${path}`, next);
  const name = t(`${prefix}.${title}`);
  return (
    <View style={['pv-10', { gap: 4 }]}>
      {unit === 'percent' ? (
        <NumberField
          label={t(`${prefix}.in-percent`, name)}
          value={asPercent(value)}
          onValueChange={percent => set(percent === undefined ? undefined : clamp(percent, 0, 100) / 100)}
        />
      ) : (
        <NumberField label={name} unit={unit} value={value} onValueChange={set} />
      )}
      <Text style={['fs-13', 'text-muted']}>{t(`${prefix}.${title}.explanation`)}</Text>
    </View>
  );
}

/** The figures that people can change. */
function EditableFigures() {
  const t = useT();
  const isEditing = useRead(editPath) === true;
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const textOf = ({ path, unit }: EditableItem) => {
    const value = landscape[path];
    if (value === undefined) return undefined;
    return unit === 'percent' ? t('percent-format', asPercent(value)) : t(unit, value);
  };
  return (
    <Section title={t(`${prefix}.editable`)}>
      {editableItemDetails.map(item =>
        isEditing ? (
          <EditableFigure key={item.path} {...item} />
        ) : (
          <Row
            key={item.path}
            title={t(`${prefix}.${item.title}`)}
            text={t(`${prefix}.${item.title}.explanation`)}
            value={textOf(item)}
          />
        ),
      )}
    </Section>
  );
}

/** The figures that follow from the others. */
function ComputedFigures({ device, station }: { readonly device: DeviceRecord; readonly station: number }) {
  const t = useT();
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const items = useTracked(() => computedItems(device, station, landscape, landscapeOf(device.id, station)));
  return (
    <Section title={t(`${prefix}.computed`)}>
      {items.map(({ title, unit, value }) => (
        <Row
          key={title}
          title={t(`${prefix}.${title}`)}
          text={t(`${prefix}.${title}.explanation`)}
          value={value === undefined ? t('unknown') : t(unit, value)}
        />
      ))}
    </Section>
  );
}

/** All that smart watering reckons with. */
export function AdvancedDetailsScreen({ device_id, station }: ZoneParams) {
  const t = useT();
  const device = useRead(['records', 'devices', device_id]);
  const confirm = () => {
    closeModal();
    void resetLandscape();
  };
  return (
    <ZoneScreen device_id={device_id} station={station} blur={() => clear(editPath)}>
      <Page>
        <Text style="text-muted">{t('smart-attributes.advanced-details.calculated-metrics', station)}</Text>
        <EditableFigures />
        <TextButton onPress={() => showModal(resetModal)}>
          {t('smart-attributes.reset-to-defaults')}
        </TextButton>
        {device && <ComputedFigures device={device} station={station} />}
        <HelpOn topic="advanced-details" />
      </Page>
      <Dialog
        id={resetModal}
        title={t('smart-attributes.reset-to-defaults')}
        buttons={[
          { label: t('cancel'), onPress: closeModal, logId: 'AdvancedDetailsResetCancel' },
          { label: t('reset'), look: 'main', onPress: confirm, logId: 'AdvancedDetailsResetConfirm' },
        ]}
      >
        {t(`${prefix}.reset-all-editable`)}
      </Dialog>
    </ZoneScreen>
  );
}
