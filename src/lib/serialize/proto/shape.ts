import type { protoEnums, protoMessages } from '@/lib/protocol/proto';
import type { transcoders } from './transformers';

type Messages = typeof protoMessages;
type Enums = typeof protoEnums;
export type MessageName = keyof Messages;

interface Scalars {
  bool: boolean;
  bytes: Uint8Array;
  float: number;
  int32: number;
  string: string;
  uint32: number;
}

type Plain<Type, Way extends keyof typeof transcoders> = Type extends keyof Scalars
  ? Scalars[Type]
  : Type extends keyof Enums
    ? keyof Enums[Type]
    : Type extends MessageName
      ? Shape<Type, Way>
      : never;

type OnWire<Row, Way extends keyof typeof transcoders> = Row extends readonly [number, infer Type, 'repeated']
  ? readonly Plain<Type, Way>[]
  : Row extends readonly [number, infer Type]
    ? Plain<Type, Way>
    : never;

/** The app's side of a transformer: what goes into one that encodes, what comes out of one that decodes. */
type AppSide<Name, Way> = Way extends 'encode'
  ? Name extends keyof (typeof transcoders)['encode']
    ? Parameters<(typeof transcoders)['encode'][Name]>[0]
    : undefined
  : Name extends keyof (typeof transcoders)['decode']
    ? ReturnType<(typeof transcoders)['decode'][Name]>
    : undefined;

/** A message in the app's form, by its name in the table. Nothing need be there. */
export type Shape<Name extends MessageName, Way extends 'encode' | 'decode'> = {
  readonly [Field in keyof Messages[Name]]?:
    | (`${Name}.${Field & string}` extends keyof (typeof transcoders)[Way]
        ? AppSide<`${Name}.${Field & string}`, Way>
        : OnWire<Messages[Name][Field], Way>)
    | undefined;
};
