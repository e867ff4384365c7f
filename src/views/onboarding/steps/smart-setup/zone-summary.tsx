/*
 * Shows the answers given for one zone and lets people change them before they go on. Pressing a
 * row opens its question with 'back-to-summary?' set, so that the question's screen returns here.
 * The rows are read from the same stored set-up that the question screens write to, and a changed
 * answer shows up without being passed back. Going on completes this zone alone, or applies to the
 * others as well through the second button.
 */
import { AnswerRow, withoutAnswer } from '@/components/sprinkler-timer/zones/smart-attributes/answer-row';
import { HeaderTitle, Row, Section, Switch, TextButton } from '@/components/core';
import { answersOf, isAsked, zoneQuestions } from '@/data/landscape';
import { completeZone, completeZoneForAll, smartSetupPath } from '@/data/onboarding/smart-setup/step';
import { useCursor, useTracked } from '@/db/core';
import { useSetup, useSetupZone, useZonePlace } from './use-setup';
import type { NewZoneParams } from '@/schema/routes';
import { StepScreen } from '../../step-screen';
import { push } from '@/lib/navigation';
import { smartZones } from '@/data/onboarding/smart-setup/answers';
import { titles } from './titles';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

export function ZoneSummaryTitle({ station }: NewZoneParams) {
  const zone = useSetupZone(station);
  return <HeaderTitle note={useZonePlace(station)}>{zoneName({ id: '' }, zone)}</HeaderTitle>;
}

/** All that people have told of a zone, before the next one begins. */
export function ZoneSummaryScreen({ station }: NewZoneParams) {
  const t = useT();
  const setup = useSetup();
  const zone = useSetupZone(station);
  // The switch reads and writes the stored value directly, with no save step. While nothing is
  // stored, the switch shows off, as only true counts as on.
  const [isSmart, setSmart] = useCursor(`${smartSetupPath}.zones.${station}.smart_watering_enabled`);
  // A zone without a description gets an empty one, so its questions still appear as rows, with
  // the text for a missing answer.
  const answers = useTracked(() =>
    answersOf({ zone, 'landscape-description': zone.landscape_description ?? {} }),
  );
  // The offer to treat the others alike makes sense only if another smart zone is neither complete
  // nor answered. With zones 1, 2 and 3 chosen and this being 1, a completed 2 and an untouched 3
  // give true; once 3 is answered, the result is false and the button goes.
  const hasOpenQuestions = smartZones(setup).some(
    other => other.station !== station && other['setup-complete'] !== true && other['answered?'] !== true,
  );
  // Rows appear only for questions that isAsked admits for this zone, in the order of
  // zoneQuestions, so an answer can change which rows there are.
  return (
    <StepScreen
      question={t('onboarding.smart-setup.review-changes-for-zone', zoneName({ id: '' }, zone))}
      why={t('onboarding.smart-setup.press-to-change')}
      next={{ label: t('next'), onPress: () => completeZone(station) }}
      held={
        hasOpenQuestions && (
          <TextButton logId="others-alike" onPress={() => completeZoneForAll(station)}>
            {t('onboarding.smart-setup.others-alike')}
          </TextButton>
        )
      }
    >
      <Section>
        <Row
          title={t('smart-watering')}
          text={t('onboarding.smart-setup.smart-watering-enabled')}
          right={
            <Switch
              accessibilityLabel={t('smart-watering')}
              value={isSmart === true}
              onValueChange={setSmart}
            />
          }
        />
      </Section>
      <Section>
        {zoneQuestions
          .filter(question => isAsked(question, zone))
          .map(question => (
            <AnswerRow
              key={question}
              title={titles[question]}
              answer={answers[question]}
              missing={withoutAnswer[question]}
              onPress={() =>
                push(`onboarding.smart-setup.${question}`, { station, 'back-to-summary?': true })
              }
            />
          ))}
      </Section>
    </StepScreen>
  );
}
