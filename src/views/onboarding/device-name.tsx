/*
 * Lets people name the device being set up and give it a photo. Name and photo go straight into
 * `onboarding.current-device` in the store, so `goOnAfterName` is called without either of them.
 */
import { Pressable, TextField, useField } from '@/components/core';
import { read, useRead, write } from '@/db/core';
import { CameraBadge } from '@/components/camera/camera-badge';
import { DeviceImage } from '@/components/device/device-image';
import { Image } from '@/components/image';
import { ImagePickerModal } from '@/components/modals/image-picker-modal';
import { StepScreen } from './step-screen';
import { deviceIsa } from '@/models/device-models';
import { goOnAfterName } from '@/data/onboarding/device-name';
import { showImagePickModal } from '@/components/modals/image-picker';
import { usePictureSize } from '@/components/hooks/short-window';
import { useT } from '@/locales/core';

/**
 * Shared by the pressable frame and the photo in it, so that both have the same round corners,
 * width and ground.
 */
const photoStyle = ['w-100%', 'bg-leaf-ground', 'r-16', 'overflow-hidden'] as const;

/** The photo just taken, else the one on the phone, else the picture of the model. */
function DevicePhoto() {
  const t = useT();
  // `take` below keeps the device of the render it was made in and compares its address with the
  // one in the store at that moment. A photo chosen for one device is thus dropped if another has
  // taken its place.
  const device = useRead('onboarding.current-device');
  // Also sizes the model's picture, whose width is 0.82 of this height: 220 gives about 180.
  const height = usePictureSize(220);
  const take = (photo: string) => {
    // People may have gone on, or given up, while they chose.
    if (read('onboarding.current-device')?.mac_address !== device?.mac_address) return;
    // Expects bare base64, because the image source below puts the `data:image/jpeg;base64,`
    // prefix in front. A complete data URI stored here would get the prefix twice.
    write('onboarding.current-device.image_data', photo);
  };
  return (
    <>
      <ImagePickerModal onTakeOrSelect={take} />
      <Pressable
        logId="device-photo"
        accessibilityLabel={t('onboarding.device-name.photo')}
        onPress={() => showImagePickModal()}
        style={[photoStyle, 'center-center', { height }]}
      >
        {device?.image_data === undefined ? (
          <DeviceImage device={{ ...device, id: device?.id ?? '' }} style={{ width: height * 0.82 }} />
        ) : (
          <Image
            aria-hidden
            source={{ uri: `data:image/jpeg;base64,${device.image_data}` }}
            style={[photoStyle, 'resize-cover', { height }]}
          />
        )}
        <CameraBadge inset={12} />
      </Pressable>
    </>
  );
}

/** What the new device is called, and a photo of it. */
export function DeviceNameScreen() {
  // The button and the keyboard's submit key both call `goOnAfterName`, so they lead the same way.
  // The text field is tied to the store by its path, which has to stay the one that belongs to the
  // current device.
  const t = useT();
  const isHub = deviceIsa(useRead('onboarding.current-device'), 'device-model/bridge');
  return (
    <StepScreen
      question={t('onboarding.device-name.question')}
      why={t(isHub ? 'onboarding.device-name.hub-example' : 'onboarding.steps.device-name')}
      onHardwareBackPress={() => true}
      next={{ label: t('next'), onPress: () => void goOnAfterName() }}
    >
      <DevicePhoto />
      <TextField
        {...useField('onboarding.current-device.name')}
        label={t('device-name')}
        autoCapitalize="sentences"
        onSubmit={() => void goOnAfterName()}
      />
    </StepScreen>
  );
}
