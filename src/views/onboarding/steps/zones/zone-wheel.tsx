/*
 * Shows a zone's photo inside a ring that fills while its test waters, and lets people take a new
 * one. A press on the photo calls showImagePickModal with the station, and ImagePickerModal hands
 * the chosen image to changeNewZone under that same station. Ring and countdown both come from one
 * value, the time left, so they can't disagree. ZonePhoto takes its size from the caller, so it
 * also serves outside the wheel.
 */
import { Image, Pressable, Text, View, ZoneImage } from '@/components/core';
import { CameraBadge } from '@/components/camera/camera-badge';
import { ImagePickerModal } from '@/components/modals/image-picker-modal';
import { ProgressCircle } from '@/components/svg';
import type { Zone } from '@/schema/device';
import type { ZoneTestEntry } from '@/schema/watering';
import { changeNewZone } from '@/data/onboarding/zones/zone-test';
import { clamp } from '@/util/math';
import { countdownText } from '@/components/status/countdown';
import { photoUri } from '@/components/zone-image';
import { showImagePickModal } from '@/components/modals/image-picker';
import { useHeightInTexts } from '@/components/hooks/short-window';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

interface ZonePhotoProps {
  readonly deviceId: string;
  readonly zone: Zone;
  readonly size: number;
}

/** The photo just taken, else the one that is known, else what the zone’s name speaks of. */
export function ZonePhoto({ deviceId, zone, size }: ZonePhotoProps) {
  const look = ['r-50', 'overflow-hidden', { width: size, height: size, borderRadius: size / 2 }] as const;
  return zone.image_data === undefined ? (
    <ZoneImage device={deviceId} zone={zone} style={look} />
  ) : (
    <Image aria-hidden source={{ uri: photoUri(zone.image_data) }} style={['resize-cover', look]} />
  );
}

const strokeWidth = 14;

/** The button that stops the water lies below it, and is to be seen whole on any phone. */
function useRadius(): number {
  // The radius falls in steps: a height of 700 or more gives 70, from 560 up to 700 it is 42, and
  // below 560 it is 34.
  const height = useHeightInTexts();
  if (height >= 700) return 70;
  return height < 560 ? 34 : 42;
}

interface ZoneWheelProps {
  readonly deviceId: string;
  readonly zone: Zone;
  readonly entry: ZoneTestEntry | undefined;
}

/** The zone's photo, which can be taken here, and round it how far its water has come. */
export function ZoneWheel({ deviceId, zone, entry }: ZoneWheelProps) {
  const t = useT();
  const radius = useRadius();
  const badge = radius < 70 ? 26 : 44;
  const { status, 'ends-at': end = 0, seconds = 1 } = entry ?? {};
  // Undefined unless the test is running, which also hides the countdown. The clamp keeps the time
  // left between nothing and the whole test, even when the phone's clock is off.
  const left = useNow(now => (status === 'testing' ? clamp(end - now, 0, seconds * 1_000) : undefined));
  // With 60 seconds in all and 15,000 ms left this is 1 - 15,000 / 60,000 = 0.75. Without a
  // countdown the ring is full after success and empty otherwise, also after a failed or stopped
  // test.
  const done = left === undefined ? (status === 'success' ? 1 : 0) : 1 - left / (seconds * 1_000);
  return (
    <View style={['align-center', 'pt-10', { gap: 12 }]}>
      <ImagePickerModal
        zone={zone}
        onTakeOrSelect={image_data => changeNewZone(zone.station, { image_data })}
      />
      <View style={{ width: 2 * radius + strokeWidth }}>
        <ProgressCircle
          radius={radius}
          strokeWidth={strokeWidth}
          percentComplete={done}
          accessibilityLabel={t('home.zone-progress')}
        >
          <Pressable
            fades
            logId="zone-photo"
            accessibilityLabel={t('onboarding.zone-test.photo')}
            onPress={() => showImagePickModal(zone.station)}
          >
            <ZonePhoto deviceId={deviceId} zone={zone} size={2 * radius - strokeWidth - 8} />
            <CameraBadge size={badge} inset={-8} />
          </Pressable>
        </ProgressCircle>
      </View>
      {left !== undefined && (
        <View style="align-center">
          <Text style={['fs-30', 'bold', 'tabular']}>{countdownText(left)}</Text>
          <Text style="text-muted">{t('onboarding.zone-test.stops-by-itself')}</Text>
        </View>
      )}
    </View>
  );
}
