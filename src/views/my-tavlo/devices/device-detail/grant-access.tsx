/*
 * Gives access to a device in two ways: a fresh code to hand out, or a code that the other person
 * has made and reads out. Typing into the field switches the single button from the first way to
 * the second, with the same level and valve choice for both. Once a code is made, it takes the
 * place of the form. Without a device id the screen turns round and lets people enter a code or
 * make their own.
 */
import { AccessCode, type MadeCode } from './access-code';
import {
  BusyButton,
  Checkbox,
  EmptyList,
  Notice,
  Page,
  Screen,
  SegmentedControl,
  Text,
} from '@/components/core';
import { type CodeProblem, codeLength, copyCode, generateAccessCode, letIn } from '@/data/sharing/codes';
import { ValveSharingModal, valveSharingModal } from './valve-sharing-modal';
import { read, showModal, useRead, useTracked } from '@/db/core';
import type { AccessLevel } from '@/schema/routes';
import { CodeField } from '@/components/inputs/code-field';
import { DeviceSharingScreen as EnterCodeScreen } from '@/views/onboarding/device-sharing';
import type { RouteTable } from '@/schema/routes';
import { TextButton } from '@/components/core';
import { fetchOnce } from '@/data/fetch';
import { goBack } from '@/lib/navigation';
import { isDeviceInDeroviveConfiguration } from '@/data/derovive';
import { mayManage } from '@/data/device/access';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * The order must match the labels of the segmented control, which works by index: 0 is manager and
 * 1 is guest. An index outside the list falls back to guest, the lesser level.
 */
const levels = ['manager', 'guest'] as const satisfies readonly AccessLevel[];

/**
 * The satisfies clause makes the compiler demand a text for each kind of problem, so a new one
 * can't be shown without words.
 */
const problemTexts = {
  'code-refused': 'device-details.device-sharing.code-refused',
  'no-answer': 'device-details.device-sharing.not-let-in',
} as const satisfies Readonly<Record<CodeProblem, string>>;

/** What came of making a code, for as long as people stay. */
function useNewCode(make: () => Promise<string>) {
  const [made, setMade] = useState<MadeCode>();
  // A made code is copied at once, and isCopied records whether that worked. The signal is checked
  // after each wait: the first check keeps the clipboard untouched once people have left, the
  // second keeps the state from being set too late.
  const [state, generate] = useAttempt(async signal => {
    const code = await make();
    if (signal.aborted) return;
    const isCopied = await copyCode(code);
    if (!signal.aborted) setMade({ code, isCopied });
  });
  return { made, state, generate };
}

interface GrantAccessProps {
  readonly deviceId: string;
  readonly level: AccessLevel;
}

/** Makes a code for somebody, or takes the one that they have made. */
function GrantAccess({ deviceId, level: wanted }: GrantAccessProps) {
  const t = useT();
  // The level from the route is only where the choice starts. Later changes come from the
  // segmented control, and a new route value alone wouldn't alter it.
  const [level, setLevel] = useState(wanted);
  const [withValve, setWithValve] = useState(false);
  const [typed, setTyped] = useState('');
  const [problem, setProblem] = useState<CodeProblem>();
  const hasValve = useTracked(() => isDeviceInDeroviveConfiguration(deviceId));
  // Built anew on each render, so whichever way people go on, the level and valve choice last
  // shown are the ones sent.
  const grant = { device_id: deviceId, level, withValve };
  const { made, state: making, generate } = useNewCode(() => generateAccessCode(grant));
  const [entering, enter] = useAttempt(async signal => {
    setProblem(undefined);
    // A refusal comes back as a value and not as an exception; undefined means that the person was
    // let in, and the screen closes.
    const failure = await letIn(typed, grant);
    if (signal.aborted) return;
    if (failure === undefined) goBack();
    else setProblem(failure);
  });
  const isTyping = typed !== '';
  // One typed character is enough to switch to entering, where the button stays disabled until
  // codeLength characters are there. Clearing the field brings back the making of a code.
  const goOn = isTyping ? enter : generate;
  const rights = t(`device-details.device-sharing.${level}-can`);
  // The form isn't drawn any more, so no second code can be made from here. The rights stay below
  // the code to remind people what they hand out.
  if (made !== undefined) {
    return (
      <Page contentStyle={{ gap: 16 }}>
        <AccessCode {...made}>{t('device-details.device-sharing.get-code-instructions')}</AccessCode>
        <Text style={['text-muted', 'text-center']}>{rights}</Text>
      </Page>
    );
  }
  // With the valve included, the button opens the modal first, and confirming there runs the same
  // goOn. Without it, goOn runs directly.
  return (
    <>
      <Page
        contentStyle={{ gap: 16 }}
        footer={
          <BusyButton
            logId={isTyping ? 'submit-code' : 'generate-code'}
            busy={making === 'busy' || entering === 'busy'}
            disabled={isTyping && typed.length < codeLength}
            onPress={() => (withValve ? showModal(valveSharingModal) : goOn())}
          >
            {t(
              isTyping
                ? 'device-details.device-sharing.submit-code'
                : 'device-details.device-sharing.generate-access-code',
            )}
          </BusyButton>
        }
      >
        <SegmentedControl
          logId="access-level"
          values={[t('device-details.device-sharing.manger'), t('device-details.device-sharing.guest')]}
          selectedIndex={levels.indexOf(level)}
          onTabPress={index => setLevel(levels[index] ?? 'guest')}
        />
        <Text style={['base-text', 'text-muted', 'text-center']}>{rights}</Text>
        {hasValve && (
          <Checkbox
            logId="share-valve"
            value={withValve}
            onValueChange={setWithValve}
            style={['card', { minHeight: 52 }]}
          >
            <Text style={['base-text', 'flex-1']}>{t('device-detials.device-sharing.share-derovive')}</Text>
          </Checkbox>
        )}
        <CodeField
          label={t('device-details.device-sharing.their-code')}
          hint={t('device-details.device-sharing.their-code-hint')}
          value={typed}
          onValueChange={code => {
            // The problem was about the code as it stood before, so it goes away with the first
            // edit.
            setProblem(undefined);
            setTyped(code);
          }}
        />
        {making === 'failed' && <Notice>{t('access-code.none-made')}</Notice>}
        <Notice>{problem === undefined ? undefined : t(problemTexts[problem])}</Notice>
      </Page>
      <ValveSharingModal onConfirm={goOn} />
    </>
  );
}

/** People make a code of their own, with which the owner of a device lets them in. */
function OwnCode() {
  const t = useT();
  // No grant is passed, as this code isn't tied to a device yet: the owner chooses the device and
  // level when letting the person in.
  const { made, state, generate } = useNewCode(() => generateAccessCode());
  if (made !== undefined) {
    return <AccessCode {...made}>{t('device-details.device-sharing.own-code-instructions')}</AccessCode>;
  }
  return (
    <>
      <TextButton logId="generate-own-code" disabled={state === 'busy'} onPress={generate}>
        {t('device-details.device-sharing.own-code')}
      </TextButton>
      {state === 'failed' && <Notice>{t('access-code.none-made')}</Notice>}
    </>
  );
}

/**
 * Has to be loaded for GrantAccess to know whether to offer the valve checkbox.
 */
const fetchValves = (signal: AbortSignal) =>
  fetchOnce('derovive_configs', read('common.session.user_id', ''), { signal, minutes: 10 });

/** Lets somebody use a device; without one, people get access to somebody else's. */
export function GrantAccessScreen({
  'device-id': id,
  level = 'guest',
}: RouteTable['my-tavlo.device-detail.device-sharing.grant-access']) {
  const t = useT();
  // Hooks can't be skipped, so the record is looked up even without an id. The return for that
  // case follows once they have all run.
  const device = useRead(['records', 'devices', id ?? '']);
  const isAllowed = useTracked(() => device !== undefined && mayManage(device));
  if (id === undefined) return <EnterCodeScreen others={<OwnCode />} />;
  return (
    <Screen focus={signal => void fetchValves(signal)}>
      {isAllowed ? (
        <GrantAccess deviceId={id} level={level} />
      ) : (
        <EmptyList
          title={t('device-details.device-sharing.not-a-manager')}
          text={t('device-details.device-sharing.not-a-manager.text')}
        />
      )}
    </Screen>
  );
}
