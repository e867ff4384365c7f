/*
 * Fills its box with the live picture of the browser's camera, takes still photos from it and
 * reports QR codes. `useCamera` asks for a stream once per mount and stops its tracks on unmount.
 * An effect hands that stream to the video element, from which both `photoOf` and the detector in
 * `useCodes` then read. Until the video has a width there is neither a photo nor a detected code.
 */
import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { CameraRefused } from './camera-refused';
import type { ViewfinderProps } from './viewfinder-props';
import { toPhoto } from '@/platform/photo-library';
import { warn } from '@/util/log';

interface Code {
  readonly rawValue: string;
}

/** Some browsers read QR codes by themselves. */
declare const BarcodeDetector:
  | (new (options: { readonly formats: readonly string[] }) => {
      readonly detect: (image: HTMLVideoElement) => Promise<readonly Code[]>;
    })
  | undefined;

const betweenLooksMs = 1000;

/** For browsers that don't, and for tests: the text of a code, as if the camera had seen it. */
const codeEvent = 'qr-code';

function stop(stream: MediaStream | undefined): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** What is to be seen at this moment. */
async function photoOf(video: HTMLVideoElement): Promise<string | undefined> {
  // The width is 0 until the stream's first data has arrived, and a canvas of that size would hold
  // no picture.
  if (video.videoWidth === 0) return undefined;
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return toPhoto(canvas.toDataURL('image/jpeg'));
}

/** What the browser's camera sees: nothing as long as there is none, or when people don't allow it. */
function useCamera(): MediaStream | 'refused' | undefined {
  const [stream, setStream] = useState<MediaStream | 'refused'>();
  useEffect(() => {
    let isShown = true;
    let opened: MediaStream | undefined;
    const open = async () => {
      opened = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      // People may answer the browser's question after the component is gone. The cleanup then
      // found `opened` still undefined, so the late stream has to be stopped here or the camera
      // would stay on.
      if (isShown) setStream(opened);
      else stop(opened);
    };
    open().catch((reason: unknown) => {
      warn('There is no camera:', reason);
      // Only a refusal brings up `CameraRefused`. After another failure, such as no camera being
      // found, the stream stays undefined and the video stays empty.
      if (reason instanceof DOMException && reason.name === 'NotAllowedError') setStream('refused');
    });
    return () => {
      isShown = false;
      stop(opened);
    };
  }, []);
  return stream;
}

function useCodes(
  video: { readonly current: HTMLVideoElement | null },
  onCode: ViewfinderProps['onCode'],
): void {
  // As an effect event it calls the `onCode` of the latest render, so a new callback each time
  // doesn't restart the timer below; only gaining or losing the callback does.
  const report = useEffectEvent((text: string | undefined) => {
    if (text !== undefined && text !== '') onCode?.(text);
  });
  const isWanted = onCode !== undefined;
  useEffect(() => {
    if (!isWanted) return undefined;
    const hear = (event: Event) => report(String((event as CustomEvent<unknown>).detail));
    window.addEventListener(codeEvent, hear);
    const detector =
      typeof BarcodeDetector === 'undefined' ? undefined : new BarcodeDetector({ formats: ['qr_code'] });
    const look = async () => {
      if (detector === undefined || video.current === null || video.current.videoWidth === 0) return;
      // With several codes in sight just the first is reported; with none `code` is undefined,
      // which `report` drops.
      const [code] = await detector.detect(video.current);
      report(code?.rawValue);
    };
    const timer = setInterval(() => void look(), betweenLooksMs);
    return () => {
      clearInterval(timer);
      window.removeEventListener(codeEvent, hear);
    };
  }, [isWanted, video]);
}

/** What the browser's camera sees, over all of its place. */
export function Viewfinder({ ref, onCode }: ViewfinderProps): ReactNode {
  const video = useRef<HTMLVideoElement>(null);
  const stream = useCamera();
  useEffect(() => {
    if (video.current !== null && stream instanceof MediaStream) video.current.srcObject = stream;
  }, [stream]);
  useCodes(video, onCode);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => (video.current === null ? undefined : photoOf(video.current)),
  }));
  if (stream === 'refused') return <CameraRefused />;
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
