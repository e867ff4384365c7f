import type { World } from '../world';
import { buildImage } from '../devices/image';

/** Publishes firmware for devices of that build, with an image that differs from all others. */
export function keepFirmware(
  { tables, files }: World,
  hardware: string,
  version: number,
  size?: number,
): void {
  const hardware_version = hardware.toLowerCase();
  const firmware_version = String(version).padStart(4, '0');
  const id = `${hardware_version.replace('-', '_')}_${firmware_version}`;
  const image = buildImage(hardware_version, version, size);
  tables.firmware_versions.put({
    id,
    hardware_version,
    firmware_version,
    url: files.keep(image, `${id}.bin`),
    firmware_file: `${id}.bin`,
    firmware_file_size: image.length,
  });
}
