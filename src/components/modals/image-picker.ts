import { closeModal, isShowingModal, showModal, watch, write } from '@/db/core';
import { Platform } from 'react-native';
import { choosePhoto } from '@/platform/photo-library';
import { getPermissions } from '@/lib/permissions';
import { navigate } from '@/lib/navigation';
import { sleep } from '@/util/waiting';
import { warn } from '@/util/log';

/** Gets a photo as base64 text of a JPEG. */
type TakePhoto = (photo: string) => unknown;

/** The dialog of one station, where a list has several, or else the only one on the screen. */
export const modalPath = (station?: number): string =>
  station === undefined ? 'image-picker' : `image-picker-${station}`;

export const showImagePickModal = (station?: number): void => showModal(modalPath(station));

/** Where the camera finds what is to be done with its photo. */
const onCaptureKey = 'image-picker';

/** Takes a photo with the camera; fails when the app may not use it. */
export async function takePhoto(onTake: TakePhoto): Promise<void> {
  await getPermissions('camera');
  write(['on-capture', onCaptureKey], onTake);
  navigate('camera-screen', { 'on-capture-key': onCaptureKey });
  closeModal();
}

/** An iPhone shows nothing new over a window that has not faded away yet. */
async function afterDialogs(): Promise<void> {
  await new Promise<void>(resolve => {
    const check = () => {
      if (isShowingModal()) return;
      stop();
      resolve();
    };
    const stop = watch('common.showing-modal', check);
    check();
  });
  if (Platform.OS === 'ios') await sleep(500);
}

/** Lets people choose one of their photos. It may come when they have long left the screen. */
export async function pickPhoto(onSelect: TakePhoto): Promise<void> {
  closeModal();
  await afterDialogs();
  try {
    const photo = await choosePhoto();
    if (photo === undefined) throw new Error('Nothing was chosen');
    await onSelect(photo);
  } catch (reason) {
    warn('Did not pick an image', reason);
  }
}
