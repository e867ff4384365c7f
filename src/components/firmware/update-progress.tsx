/*
 * Draws the state of a device's update, read live from the store. useUpdate joins the update and
 * the device with their wording, and the look from that wording decides which picture, bar or
 * spinner appears. UpdateProgress arranges these, and Progress adds the percentage and the amount
 * while the image is sent or installed. Nothing here starts or changes an update.
 */
import { isStalled, withName, wordingOf } from '@/data/firmware/wording';
import { ActivityIndicator } from '../activity-indicator';
import { DeviceImage } from '../device/device-image';
import type { FirmwareUpdateState } from '@/schema/firmware';
import { Icon } from '../icons/icon';
import { MovingPicture } from '../art/moving-picture';
import { Notice } from '../notice';
import { Picture } from '../art/picture';
import { ProgressBar } from '../progress-bar';
import { SpokenText } from '../spoken';
import { Text } from '../text';
import { View } from '../view';
import { updatePath } from '@/data/device/update-state';
import { useNow } from '../live';
import { usePictureSize } from '../hooks/short-window';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * Either record may be undefined, and wordingOf gets them that way, so there is a look and a title
 * even before an update exists.
 */
export const useUpdate = (deviceId: string) => {
  const update = useRead(updatePath(deviceId));
  const device = useRead(['records', 'devices', deviceId]);
  return { update, device, ...wordingOf(update, device) };
};

/** The update hasn't moved on for long, so nobody has to wait for it here. */
export const useIsStalled = (update: FirmwareUpdateState | undefined): boolean =>
  useNow(() => isStalled(update));

const bytesPerKilobyte = 1_000;

/** How far the device is: of the image it takes parts, or asks for bytes. */
function Progress({
  update,
  name,
}: {
  readonly update: FirmwareUpdateState;
  readonly name: string | undefined;
}) {
  const t = useT();
  // An update that doesn't tell its percentage yet counts as 0.
  const { state, percent = 0, block, 'total-blocks': last, 'update-method': method } = update;
  // The figure and the bar both use this whole number: 56.6 shows as 57 and fills 0.57 of the bar,
  // and 104 is held at 100.
  const shown = Math.round(Math.min(Math.max(percent, 0), 100));
  const kilobytes = (bytes: number) => Math.round(bytes / bytesPerKilobyte);
  // Compared with undefined, so that block 0 is shown too. For 'ota-v1' the two numbers are parts
  // and appear as they are; otherwise they are bytes, so 348,000 of 1,200,000 become 348 and 1,200
  // kilobytes.
  const isCounted = block !== undefined && last !== undefined && state === 'sending-blocks';
  return (
    <View style={['align-center', { gap: 10 }]}>
      <Text style={['text-text', 'bold', 'tabular', { fontSize: 34, lineHeight: 42 }]}>
        {t('percent-format', shown)}
      </Text>
      <ProgressBar
        accessibilityLabel={withName(t, 'updates.progress', name)}
        progress={shown / 100}
        indeterminate={state === 'installing'}
        style={{ width: '85%', height: 8, borderRadius: 4 }}
      />
      {isCounted && (
        <Text style={['text-muted', 'tabular']}>
          {method === 'ota-v1'
            ? t('updates.parts', block, last)
            : t('updates.kilobytes', kilobytes(block), kilobytes(last))}
        </Text>
      )}
    </View>
  );
}

/** Covers a corner of the picture, however small that is. */
const Tick = ({ size }: { readonly size: number }) => (
  <View
    style={[
      'bg-leaf-fill',
      'center-center',
      { width: size, height: size, borderRadius: size / 2, marginTop: -size, alignSelf: 'flex-end' },
    ]}
  >
    <Icon
      name="check"
      style={['color-white', size < 32 ? 'icon-fs-16' : 'icon-fs-24']}
      accessibilityLabel=""
    />
  </View>
);

/** How the update of a device goes, as long as it runs and after. */
export function UpdateProgress({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // The empty object only spares the code below a check for undefined; the look was already chosen
  // from the real value. The device has no such default.
  const { update = {}, device, look, title, text } = useUpdate(deviceId);
  // The hook stands first because && would skip it after a false left side, and React needs the
  // same hooks in each render. An update that is over never counts as stalled.
  const stalled = useIsStalled(update) && !['done', 'failed', 'reset'].includes(look);
  // The tick takes a third of this: 40 at a size of 120, with the larger icon. Below 96 the tick
  // is under 32 and its icon gets smaller.
  const size = usePictureSize(look === 'done' ? 120 : 156);
  // Once it is over, the picture stands above the title as the result; before that it comes below
  // the text.
  const isOver = look === 'done' || look === 'failed' || look === 'reset';
  // Called in just one of two places, depending on isOver. The first three looks have pictures of
  // their own and need no device.
  const picture = () => {
    if (look === 'failed') return <Picture name="yellow-warning" size={72} />;
    if (look === 'reset')
      return <Picture name="hold-button" size={size} style={['r-50', 'overflow-hidden']} />;
    if (look === 'linking') return <MovingPicture name="bluetooth" size={size} />;
    // Without a device record there is no picture, and the words stand alone.
    return (
      device && (
        <View style="align-center">
          <DeviceImage useDefaultImage device={device} style={{ width: size, borderRadius: size / 2 }} />
          {look === 'done' && <Tick size={size / 3} />}
        </View>
      )
    );
  };
  return (
    <View style={['align-center', 'pt-10', { gap: 20 }]}>
      {isOver && picture()}
      <View style={{ gap: 8 }}>
        <SpokenText accessibilityRole="header" style={['h1', 'text-center']}>
          {withName(t, title, device?.name)}
        </SpokenText>
        {text !== undefined && (
          <Text style={['base-text', 'text-muted', 'text-center']}>{withName(t, text, device?.name)}</Text>
        )}
        {look === 'reset' && (
          <Text style={['base-text', 'text-muted', 'text-center']}>
            {t('onboarding.bootloader-recovery.press-next-after-reset')}
          </Text>
        )}
      </View>
      {!isOver && picture()}
      {(look === 'sending' || look === 'installing') && (
        <View style={['w-100%']}>
          <Progress update={update} name={device?.name} />
        </View>
      )}
      {look === 'searching' && <ActivityIndicator />}
      {stalled && (
        <View style="w-100%">
          <Notice look="warning">
            {[
              t('updates.update-taking-longer-than-expected'),
              ...(update['update-method'] === 'websocket'
                ? [t('updates.you-may-continue-to-use-the-app')]
                : []),
            ].join(' ')}
          </Notice>
        </View>
      )}
    </View>
  );
}
