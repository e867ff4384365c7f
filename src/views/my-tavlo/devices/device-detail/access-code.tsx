/*
 * Shows an access code in large type, copies it on a press and says whether it has been copied.
 * The caller provides the code, whether it was already copied when made, and the instruction
 * underneath.
 */
import { Icon, Pressable, Text, View } from '@/components/core';
import { copyCode } from '@/data/sharing/codes';
import { useSpoken } from '@/components/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * What the caller knows once a code has been made: the code, and whether it is already on the
 * clipboard.
 */
export interface MadeCode {
  readonly code: string;
  readonly isCopied: boolean;
}

interface AccessCodeProps extends MadeCode {
  /** What is to be done with it. */
  readonly children: string;
}

/** A code that lets somebody in, large enough to read it out. A press copies it again. */
export function AccessCode({ code, isCopied: wasCopied, children }: AccessCodeProps) {
  const t = useT();
  // The prop only sets the starting value. After that, the result of each copyCode call decides,
  // so a later change of the prop has no effect.
  const [isCopied, setCopied] = useState(wasCopied);
  const told = t(isCopied ? 'access-code.copied' : 'access-code.press-to-copy');
  // Spaces make a screen reader spell the code: 'AB12' becomes 'A B 1 2', followed by the current
  // hint.
  useSpoken(`${code.split('').join(' ')}. ${told}`);
  return (
    <>
      <Pressable
        logId="copy-code"
        accessibilityHint={t('access-code.press-to-copy')}
        style={['card', 'center-center', 'pv-16', { gap: 7 }]}
        onPress={() => void copyCode(code).then(setCopied)}
      >
        <Text selectable style={['bold', 'text-center', { fontSize: 34, letterSpacing: 6 }]}>
          {code}
        </Text>
        <View style={['row', 'center-center', { gap: 7 }]}>
          {isCopied && <Icon name="check" style={['icon-fs-20', 'text-leaf']} accessibilityLabel="" />}
          <Text style={['semibold', isCopied ? 'text-leaf' : 'text-muted']}>{told}</Text>
        </View>
      </Pressable>
      <Text style={['base-text', 'text-muted', 'text-center']}>{children}</Text>
    </>
  );
}
