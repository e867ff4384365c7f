/** What becomes of one block of new firmware, the one with the number `step`. */
export const blockFaults = [
  'losesBlock', // it gets lost
  'spoilsBlock', // it arrives with a wrong sum
  'hangsAtBlock', // from there on the device neither hears nor says anything, until it has another link
  'dropsLinkAtBlock', // the link breaks before the device has it
  'dropsLinkAfterBlock', // the link breaks before the device can say that it has it
  'batteryDiesAtBlock', // the device is off until somebody clears its faults, as new batteries do
] as const;

/** What can go wrong with a device. */
export const deviceFaults = [
  'silent', // takes a command in, and neither acts nor says anything
  'answersLate', // whatever it says comes `ms` later
  'losesNextAnswer', // acts, but what it says next gets lost
  'repeatsNextAnswer', // says it again `ms` later
  'cutsFrame', // half of its next frame arrives
  'dropsLink', // the next command breaks the link that it came by
  'offline', // has no way to the cloud, which notices that `ms` later, or when it usually does

  /* On its way to the cloud. */
  'noCable', // nothing is plugged in
  'noCellModule',
  'noSim',
  'slowMobileNetwork', // lets it wait

  /* Over Bluetooth. */
  'outOfReach', // is too far from the phones
  'deaf', // takes nothing in that comes over Bluetooth
  'losesFrame', // one frame of what it says gets lost in the air
  'dropsLinkAt', // the link breaks when the phone asks something of it for the `step`th time
  'wrongKey', // has another network key than the cloud believes
  'noKey', // was reset: it takes the first network key that it is given

  /* In its own Wi-Fi. */
  'refusesLink', // is there, but takes no calls

  ...blockFaults,
] as const;

/** What can be wrong with the phones. */
export const phoneFaults = [
  'bluetoothOff', // and people leave it off
  'refusesBluetooth', // people don't let the app use it
  'locationOff',
  'joinsNoWifi', // leaves that to people
  'noMobileData', // and so no cloud while they are in a timer's own Wi-Fi
] as const;

/** What can go wrong with the cloud. */
export const cloudFaults = [
  'answers', // `status` and `body` in place of the right answer: JSON, a text as a page, or what fits the status
  'answersLate', // the right answer, `ms` later
  'answersNonsense', // what `change` makes of the right answer
  'dropsConnection',
  'diesUnclosed', // the live connections that are open now carry nothing more, though nobody closes them
] as const;

export interface DeviceFault {
  readonly device: string;
  readonly fault: (typeof deviceFaults)[number];
  readonly ms?: number;
  readonly step?: number;
  /** How often it happens; some happen once, the others until they are taken back. */
  readonly times?: number;
}

interface PhoneFault {
  readonly phone: true;
  readonly fault: (typeof phoneFaults)[number];
  readonly times?: undefined;
}

export interface CloudFault {
  /** Of the requests it happens to; `*` stands for anything. */
  readonly path: string;
  /** Leaves requests with any other method alone. */
  readonly method?: string;
  readonly fault: (typeof cloudFaults)[number];
  readonly status?: number;
  readonly body?: unknown;
  readonly change?: (answer: unknown) => unknown;
  readonly ms?: number;
  readonly times?: number;
}

type Fault = DeviceFault | PhoneFault | CloudFault;

const onceUnlessSaid: readonly Fault['fault'][] = [
  'losesNextAnswer',
  'repeatsNextAnswer',
  'cutsFrame',
  'dropsLink',
  'diesUnclosed',
  'losesFrame',
  'dropsLinkAt',
  'noKey',
  ...blockFaults,
];

const timesOf = ({ fault, times }: Fault) => times ?? (onceUnlessSaid.includes(fault) ? 1 : Infinity);

const matches = (pattern: string, path: string) =>
  new RegExp(
    `^${pattern
      .split('*')
      .map(part => RegExp.escape(part))
      .join('.*')}$`,
  ).test(path);

const isDeviceFault = (fault: Fault): fault is DeviceFault => 'device' in fault;

/** All that goes wrong on purpose. */
export class Faults {
  /** The faults with the times that they still happen. */
  readonly #left = new Map<Fault, number>();
  readonly #changed: () => void;

  constructor(changed: () => void = () => {}) {
    this.#changed = changed;
  }

  get all(): readonly Fault[] {
    return [...this.#left.keys()];
  }

  /** Lets it go wrong from now on; the answer takes it back. */
  add(fault: Fault): () => void {
    const added = { ...fault };
    this.#left.set(added, timesOf(added));
    this.#changed();
    return () => {
      this.#left.delete(added);
      this.#changed();
    };
  }

  /** Takes back all that go wrong in this way. */
  remove({ fault, ...where }: Fault): void {
    const device = 'device' in where ? where.device : undefined;
    for (const one of this.all) {
      if (one.fault === fault && ('device' in one ? one.device : undefined) === device)
        this.#left.delete(one);
    }
    this.#changed();
  }

  clear(): void {
    this.#left.clear();
    this.#changed();
  }

  /** The device's fault of that name, if it has it now; it is not used up. */
  has(device: string, name: DeviceFault['fault']): boolean {
    return this.#find(device, name) !== undefined;
  }

  /** How much later something about the device happens, where the fault says so. */
  msOf(device: string, name: DeviceFault['fault']): number | undefined {
    return this.#find(device, name)?.ms;
  }

  /** The device's fault of that name, which has thereby happened once more. */
  strike(device: string, name: DeviceFault['fault']): DeviceFault | undefined {
    return this.#use(this.#find(device, name));
  }

  /** Whether the connections that are open now die of it. */
  strikeConnections(): boolean {
    const isDeath = (fault: Fault) => fault.fault === 'diesUnclosed';
    return this.#use(this.all.find(isDeath)) !== undefined;
  }

  /** The link to the device breaks at this step. */
  strikeStep(device: string, step: number): boolean {
    const fault = this.#find(device, 'dropsLinkAt');
    return fault?.step === step && this.#use(fault) !== undefined;
  }

  /** What is wrong with this block of new firmware. */
  strikeBlock(device: string, block: number): (typeof blockFaults)[number] | undefined {
    const name = blockFaults.find(one =>
      this.all.some(
        fault =>
          isDeviceFault(fault) && fault.device === device && fault.fault === one && fault.step === block,
      ),
    );
    if (name !== undefined) this.#use(this.#find(device, name));
    return name;
  }

  hasPhone(name: PhoneFault['fault']): boolean {
    return this.all.some(fault => fault.fault === name);
  }

  strikeRequest(method: string, path: string): CloudFault | undefined {
    const fault = this.all.find(
      (one): one is CloudFault =>
        'path' in one &&
        one.fault !== 'diesUnclosed' &&
        (one.method ?? method) === method &&
        matches(one.path, path),
    );
    return this.#use(fault);
  }

  #find(device: string, name: DeviceFault['fault']): DeviceFault | undefined {
    return this.all.filter(isDeviceFault).find(one => one.device === device && one.fault === name);
  }

  #use<F extends Fault>(fault: F | undefined): F | undefined {
    if (!fault) return undefined;
    const left = (this.#left.get(fault) ?? 0) - 1;
    if (left > 0) this.#left.set(fault, left);
    else this.#left.delete(fault);
    return fault;
  }
}
