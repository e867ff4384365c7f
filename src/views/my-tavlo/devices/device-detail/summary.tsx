/*
 * Draws the head of the device page: photo, name and place, with directions for pro users.
 * `DeviceSummary` asks `mayControl` once and picks by it between parts that can be edited and
 * plain ones. Photo and name are written to the device form, from which the photo and the place
 * are also read, so changes show before they are saved. The place itself is changed on a screen of
 * its own.
 */
import { type Coordinates, directionsUrl } from '@/data/device-settings/directions';
import { Icon, Image, Pressable, Row, Section, Text, TextField, View, useField } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { isPro, useRead, useTracked, write } from '@/db/core';
import { CameraBadge } from '@/components/camera/camera-badge';
import { DeviceImage } from '@/components/device/device-image';
import type { DeviceRecord } from '@/schema/device';
import { ImagePickerModal } from '@/components/modals/image-picker-modal';
import { addressLines } from '@/util/strings';
import { deviceIsa } from '@/models/device-models';
import { mayControl } from '@/data/device/access';
import { navigate } from '@/lib/navigation';
import { openLink } from '@/lib/open-link';
import { showImagePickModal } from '@/components/modals/image-picker';
import { siteOf } from '@/data/device';

interface SummaryProps {
  readonly device: DeviceRecord;
}

const size = 96;

function DevicePhoto({ device }: SummaryProps) {
  const taken = useRead('forms.device-detail.data.image_data');
  // Half the side as the radius makes the square a circle: 96 wide, with corners of 48.
  const round = { width: size, height: size, borderRadius: size / 2 };
  // Without a photo in the form, `DeviceImage` draws the device from its record, in the same round
  // shape.
  if (taken === undefined) return <DeviceImage device={device} useDefaultImage={isPro()} style={round} />;
  // The form holds bare base64, so the prefix that makes it an image address is added only here. A
  // photo stored with the prefix would get it twice.
  const source = { uri: `data:image/jpeg;base64,${taken}` };
  return <Image aria-hidden source={source} style={['resize-cover', round]} />;
}

function NewPhoto({ device }: SummaryProps) {
  const t = useT();
  return (
    <>
      <ImagePickerModal onTakeOrSelect={photo => write('forms.device-detail.data.image_data', photo)} />
      <Pressable
        logId="device-photo"
        accessibilityLabel={t('device-details.photo', device.name ?? t('device.name.generic'))}
        onPress={() => showImagePickModal()}
      >
        <DevicePhoto device={device} />
        <CameraBadge size={36} inset={-4} />
      </Pressable>
    </>
  );
}

/**
 * The pair has the longitude first, while the text puts the latitude first, as people are used to:
 * [8.5, 47.25] reads "47.25000, 8.50000".
 */
const coordinatesText = ([longitude, latitude]: Coordinates) =>
  `${latitude.toFixed(5)}, ${longitude.toFixed(5)}`;

interface PlaceProps extends SummaryProps {
  readonly isFixed: boolean;
}

/** Where it is, and what to say when nobody has said so. */
function placeOf(device: DeviceRecord): readonly [string | undefined, missing: TextKey] {
  if (deviceIsa(device, 'device-model/flood-sensor')) return [device.location_name, 'device-details.no-room'];
  if (!deviceIsa(device, 'device-feature/coordinate-location')) {
    return [addressLines(device.address ?? {}), 'device-details.no-address'];
  }
  // A device may have no location, or one without coordinates. Either way the first item is
  // undefined, and the row falls back to the text named by the second.
  const { coordinates } = device.location ?? {};
  return [coordinates && coordinatesText(coordinates), 'device-details.no-place'];
}

function DevicePlace({ device, isFixed }: PlaceProps) {
  const t = useT();
  // The text of the place comes from the form, so a new place shows before it is saved. The kind
  // of device and the directions go by the record that was passed in.
  const edited = useRead('forms.device-detail.data') ?? device;
  const isSensor = deviceIsa(device, 'device-model/flood-sensor');
  const { coordinates } = siteOf(device);
  const [place, missing] = placeOf(edited);
  // The first line becomes the title and the others the text below: "a\nb\nc" gives "a" and "b,
  // c". A missing place splits into one empty line, for which the title says what is missing.
  const [first = '', ...more] = (place ?? '').split('\n');
  return (
    <>
      <Row
        logId="device-location"
        left={<Icon name="map" style="color-muted" accessibilityLabel="" />}
        title={first === '' ? t(missing) : first}
        text={more.length === 0 ? undefined : more.join(', ')}
        onPress={
          isFixed ? undefined : () => navigate('my-tavlo.device-detail.device-location', { id: device.id })
        }
      />
      {isPro() && !isSensor && coordinates !== undefined && (
        <Row
          logId="get-directions"
          left={<Icon name="navigation" style="color-muted" accessibilityLabel="" />}
          title={t('device-details.get-directions')}
          onPress={() => void openLink(directionsUrl(coordinates))}
        />
      )}
    </>
  );
}

/** With large texts on a small phone it gets a line of its own. */
const nameWidth = 150;

function DeviceName() {
  // An unknown scale counts as 1. At a scale of 2 the name asks for 150 × 2 = 300, which with the
  // photo of 96 and the gap of 16 comes to 412: too much for a row 360 wide, so the name wraps
  // below the photo.
  const fontScale = useRead('system.dimensions.fontScale') ?? 1;
  return (
    <TextField
      {...useField('forms.device-detail.data.name')}
      label={useT()('device-details.name-colon')}
      autoCapitalize="sentences"
      containerStyle={{ flexGrow: 1, flexBasis: nameWidth * fontScale }}
    />
  );
}

/** The photo, the name and the place of the device. Who may only look at it changes none of them. */
export function DeviceSummary({ device }: SummaryProps) {
  // Tracked, so a change of rights while the page is open swaps the parts. Without the right, the
  // place row also loses its press.
  const mayChange = useTracked(() => mayControl(device));
  return (
    <Section>
      <View style={['row', 'wrap', 'align-center', 'pv-10', { gap: 16 }]}>
        {mayChange ? <NewPhoto device={device} /> : <DevicePhoto device={device} />}
        {mayChange ? (
          <DeviceName />
        ) : (
          <Text accessibilityRole="header" style={['fs-22', 'bold', 'flex-1']}>
            {device.name}
          </Text>
        )}
      </View>
      <DevicePlace device={device} isFixed={!mayChange} />
    </Section>
  );
}
