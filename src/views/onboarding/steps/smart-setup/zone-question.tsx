/*
 * Asks one question about one zone while a new device is set up, and leads on to the next.
 * ZoneQuestionScreen picks the editor for the question and puts it into Frame, which adds the
 * button that goes on. The editors get paths into the onboarding state, Frame reads the zone back
 * through useSetupZone, and so the button follows what has been entered. On the way out, onNext
 * runs first, and only then is the next question chosen.
 */
import { AboveLowerEdge, Button, Footer, HeaderTitle, Screen } from '@/components/core';
import type { ComponentType, ReactNode } from 'react';
import { agreeToArea, answersOf, questionAfter } from '@/data/landscape';
import { goBack, push } from '@/lib/navigation';
import { read, useRead, useTracked, write } from '@/db/core';
import { useSetupZone, useZonePlace } from './use-setup';
import type { DeviceRecord } from '@/schema/device';
import { HeadCountEditor } from '@/components/sprinkler-timer/zones/smart-attributes/head-count';
import { InterstepModal } from '../../interstep-modal';
import type { NewZoneParams } from '@/schema/routes';
import { PlantTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/plant-type';
import { RainfallEditor } from '@/components/sprinkler-timer/zones/smart-attributes/rainfall';
import { SlopeTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/slope-type';
import type { SmartAttributeEditorOptions } from '@/components/sprinkler-timer/zones/smart-attributes/editor';
import { SoilTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/soil-type';
import { SprinklerShapeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sprinkler-shape';
import { SprinklerTypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sprinkler-type';
import { SunlightEditor } from '@/components/sprinkler-timer/zones/smart-attributes/sunlight';
import type { ZoneQuestion } from '@/schema/landscape';
import { setupNow } from '@/data/onboarding/smart-setup/step';
import { titles } from './titles';
import { useT } from '@/locales/core';
import { useTestWater } from '@/views/zones/use-test-water';
import { usualRainfallEfficiency } from '@/models/landscape-description';

interface ZoneQuestionProps extends NewZoneParams {
  readonly question: ZoneQuestion;
}

/**
 * The header stands apart from the screen and works out the zone's place by itself, from the
 * station alone.
 */
export function ZoneQuestionTitle({ question, station }: ZoneQuestionProps) {
  const t = useT();
  return <HeaderTitle note={useZonePlace(station)}>{t(titles[question])}</HeaderTitle>;
}

/**
 * Both paths lead into the onboarding state, not into the device's record. For station 3, zonePath
 * ends in 'zones', 3 and ldPath adds 'landscape_description'. The result is spread into the
 * editors as props, so its keys have to match theirs.
 */
const pathsOf = (station: number) => {
  const zonePath = ['onboarding', 'step-state', 'smart-setup', 'zones', station];
  return { station, zonePath, ldPath: [...zonePath, 'landscape_description'] };
};

/**
 * The route's parameters come along with the question, as Frame needs the station and whether
 * people came from the summary.
 */
interface FrameProps extends ZoneQuestionProps {
  readonly onNext?: (() => void) | undefined;
  /** There is something else to do first. */
  readonly isQuiet?: boolean;
  readonly children: ReactNode;
}

/** An editor with the way on at the lower edge. What is entered stays in the set-up until people are through. */
function Frame({ onNext, isQuiet = false, children, ...asked }: FrameProps) {
  // Without the parameter, people are on their way through the questions for the first time.
  const { question, station, 'back-to-summary?': isBack = false } = asked;
  const t = useT();
  const zone = useSetupZone(station);
  // What is shown from the start and fits most zones is an answer, too.
  const isOpen = useTracked(
    () =>
      agreements[question] === undefined &&
      answersOf({ zone, 'landscape-description': zone.landscape_description ?? {} })[question] === undefined,
  );
  // The order matters: onNext may write an answer, and questionAfter has to see it. That is why
  // the zone is read afresh with setupNow instead of taken from this render, which still holds the
  // state before the write.
  const goOn = () => {
    onNext?.();
    const next = questionAfter(question, setupNow().zones?.[station] ?? {});
    // From the summary, people return there after the one change, whatever question would follow.
    // Otherwise they go to the next question, or to the zone's summary when none is left.
    if (isBack) goBack();
    else push(`onboarding.smart-setup.${next ?? 'zone-summary'}`, { station });
  };
  // Coming from the summary decides the label before anything else: an open question then says
  // 'done', not 'skip'. The look still depends on isQuiet and isOpen.
  return (
    <Screen>
      <InterstepModal />
      <AboveLowerEdge>{children}</AboveLowerEdge>
      <Footer>
        <Button logId="next" look={isQuiet || isOpen ? 'outline' : 'main'} onPress={goOn}>
          {t(isBack ? 'done' : isOpen ? 'skip' : 'next')}
        </Button>
      </Footer>
    </Screen>
  );
}

/**
 * The two questions left out need more than the paths and have branches of their own in
 * ZoneQuestionScreen. As the record has to be complete, a new kind of question without an editor
 * fails the type check.
 */
const editors: Readonly<
  Record<Exclude<ZoneQuestion, 'sprinkler-type' | 'head-count'>, ComponentType<SmartAttributeEditorOptions>>
> = {
  'soil-type': SoilTypeEditor,
  'plant-type': PlantTypeEditor,
  'sprinkler-shape': SprinklerShapeEditor,
  sunlight: SunlightEditor,
  rainfall: RainfallEditor,
  'slope-type': SlopeTypeEditor,
};

/** Whoever leaves the usual share of the rain as it is agrees to it. */
function agreeToUsualRainfall(station: number): void {
  const path = [...pathsOf(station).ldPath, 'rainfall_efficiency'];
  // Only a missing value is filled in, so a share that people chose themselves, even 0, stays as
  // it is.
  if (read(path) === undefined) write(path, usualRainfallEfficiency);
}

/** What people agree to by going on. */
const agreements: { readonly [Question in ZoneQuestion]?: (station: number) => void } = {
  'sprinkler-shape': station => agreeToArea(pathsOf(station).zonePath),
  rainfall: agreeToUsualRainfall,
};

interface HeadCountProps extends ZoneQuestionProps {
  readonly device: DeviceRecord;
}

/**
 * A component of its own, since useTestWater is a hook and may not be called for some questions
 * and not for others within ZoneQuestionScreen.
 */
function HeadCount({ device, ...asked }: HeadCountProps) {
  // The editor and the frame share this one object: the editor works with the water, and going on
  // calls its leave before the next screen opens.
  const water = useTestWater(device);
  return (
    <Frame {...asked} isQuiet={!water.mayWater} onNext={water.leave}>
      <HeadCountEditor {...pathsOf(asked.station)} water={water} device={device} />
    </Frame>
  );
}

/** One question about one zone of the new device. */
export function ZoneQuestionScreen(asked: ZoneQuestionProps) {
  const { question, station } = asked;
  // Both reads come before the branches, so the hooks run in the same order for each question.
  const id = useRead('onboarding.current-device.id') ?? '';
  // Before there is a record, a bare one with just the id stands in, so HeadCount is not left
  // without a device.
  const device = useRead(['records', 'devices', id]) ?? { id };
  const paths = pathsOf(station);
  if (question === 'head-count') return <HeadCount {...asked} device={device} />;
  if (question === 'sprinkler-type') {
    return (
      <Frame {...asked}>
        <SprinklerTypeEditor {...paths} deviceId={id} />
      </Frame>
    );
  }
  // Past the two branches above, the type is narrowed to the questions that editors covers. For
  // one without an agreement, such as 'soil-type', onNext does nothing.
  const Editor = editors[question];
  return (
    <Frame {...asked} onNext={() => agreements[question]?.(station)}>
      <Editor {...paths} />
    </Frame>
  );
}
