import { modalPath, pickPhoto, takePhoto } from './image-picker';
import { Dialog } from '../modal/dialog';
import type { Zone } from '@/schema/device';
import { closeModal } from '@/db/core';
import { openSettings } from '@/platform/linking';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface ImagePickerModalProps {
  /** Gets the photo as base64 text of a JPEG. */
  readonly onTakeOrSelect: (photo: string) => unknown;
  readonly onCancel?: () => void;
  /** Whose photo it is, where a list has a dialog for each zone. */
  readonly zone?: Pick<Zone, 'station'>;
}

/** Asks for a photo: a new one, or one that people have. `showImagePickModal` opens it. */
export function ImagePickerModal({ onTakeOrSelect, onCancel, zone }: ImagePickerModalProps) {
  const t = useT();
  const [isRefused, setRefused] = useState(false);
  const id = modalPath(zone?.station);
  const cancel = {
    label: t('cancel'),
    onPress: () => {
      setRefused(false);
      if (onCancel === undefined) closeModal();
      else onCancel();
    },
  };
  const close = () => {
    setRefused(false);
    closeModal();
  };
  if (isRefused) {
    const allow = () => {
      void openSettings();
      setRefused(false);
    };
    return (
      <Dialog
        id={id}
        title={t('modals.image-picker.enable-permissions')}
        onRequestClose={close}
        buttons={[cancel, { label: t('app-settings'), look: 'main', onPress: allow }]}
      >
        {t('modals.image-picker.enable-camera-permissions')}
      </Dialog>
    );
  }
  return (
    <Dialog
      id={id}
      title={t('photo')}
      onRequestClose={close}
      buttons={[
        {
          label: t('take-photo'),
          look: 'main',
          onPress: () => void takePhoto(onTakeOrSelect).catch(() => setRefused(true)),
        },
        { label: t('choose-from-library'), onPress: () => void pickPhoto(onTakeOrSelect) },
        cancel,
      ]}
    />
  );
}
