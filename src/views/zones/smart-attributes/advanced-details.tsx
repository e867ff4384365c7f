/*
 * Shows the landscape figures of a zone, those that people can change and those computed from
 * them. A flag in the store links the header's edit button with the body, where each figure is
 * drawn as a field or as a plain row. Fields write straight into the landscape of the form, and
 * the computed rows are reckoned again from that same landscape. Resetting goes through a dialog,
 * and leaving the screen clears the flag.
 */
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
  finishTyping,
} from '@/components/core';
import {
  type EditableItem,
  computedItems,
  editableItemDetails,
  landscapeOf,
  rangeOf,
  resetLandscape,
  smartLandscapeDescriptionPrefix,
} from '@/data/landscape';
import { clear, closeModal, showModal, useCursor, useRead, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { toPrecision } from '@/util/math';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

const editPath = 'common.editable.smart-attributes-advanced-details-items';
const resetModal = 'smart-attributes-reset-defaults';
const prefix = 'smart-attributes.advanced';

/** Lets people change the figures, and shows them again as they are. */
export function EditButton() {
  const t = useT();
  // Kept in the store because the button sits in the header, apart from the figures that it
  // switches. A cleared flag reads as not editing.
  const [isEditing = false, setEditing] = useCursor(editPath);
  const toggle = () => {
    // Comes before the switch, since that takes the fields away and a figure still being typed has
    // to be finished while its field is there.
    finishTyping();
    setEditing(!isEditing);
  };
  return (
    <NavRightButton logId="edit-figures" onPress={toggle}>
      {t(isEditing ? 'done' : 'edit')}
    </NavRightButton>
  );
}

/**
 * Shares are stored as fractions and shown as percent: 0.5 becomes 50. Rounding hides the stray
 * digits that multiplying by 100 can bring. A missing share stays missing instead of turning into
 * 0.
 */
const asPercent = (share: number | undefined) =>
  share === undefined ? undefined : toPrecision(100 * share, 2);

/** A figure to change, with what it is below its field. */
function EditableFigure({ title, path, unit }: EditableItem) {
  const t = useT();
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const value = landscape[path];
  // Reckoned from the whole landscape, not from the path alone, so it is worked out anew on each
  // render.
  const range = rangeOf(path, landscape);
  // An emptied field writes undefined, which the rows then treat as a figure without a value.
  const set = (next: number | undefined) => write(`${smartLandscapeDescriptionPrefix}.${path}`, next);
  const name = t(`${prefix}.${title}`);
  const explanation = t(`${prefix}.${title}.explanation`);
  // For percent, the value and both ends of the range are multiplied by 100 on the way in, and the
  // entry is divided by 100 on the way out. A range of 0.1 to 0.9 is offered as 10 to 90, and 45
  // is stored as 0.45. All three must keep to the same scale.
  return unit === 'percent' ? (
    <NumberField
      containerStyle="pv-10"
      label={t(`${prefix}.in-percent`, name)}
      hint={explanation}
      value={asPercent(value)}
      range={[100 * range[0], 100 * range[1]]}
      onValueChange={percent => set(percent === undefined ? undefined : percent / 100)}
    />
  ) : (
    <NumberField
      containerStyle="pv-10"
      label={name}
      hint={explanation}
      unit={unit}
      value={value}
      range={range}
      onValueChange={set}
    />
  );
}

/** The figures that people can change. */
function EditableFigures() {
  const t = useT();
  const isEditing = useRead(editPath) === true;
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const textOf = ({ path, unit }: EditableItem) => {
    const value = landscape[path];
    // A figure without a value gets no text here, whereas a computed one says that it is unknown.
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
  // Gets the landscape under edit as well as the one that landscapeOf finds for this station, so
  // the rows follow a change while it is being made.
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
  // Closes the dialog at once and does not wait for the reset to end.
  const confirm = () => {
    closeModal();
    void resetLandscape();
  };
  // Clearing the flag on leaving makes the figures open as plain rows next time, also when people
  // left without ending the edit.
  return (
    <ZoneScreen device_id={device_id} station={station} blur={() => clear(editPath)}>
      <Page>
        <Text style="text-muted">
          {device && t('smart-attributes.advanced-details.calculated-metrics', zoneName(device, station))}
        </Text>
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
