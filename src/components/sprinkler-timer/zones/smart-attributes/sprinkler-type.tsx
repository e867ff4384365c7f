/*
 * Lets people choose what waters the zone and adjust how fast it applies water. A choice writes
 * the type and its preset figures at once, unless it would discard a drawn area; then the type is
 * remembered, a dialog asks, and only a confirmation carries it out. The slider and the reset
 * change the rate alone. Outside a set-up there is also a way to the catch cup test.
 */
import { Dialog, OutlineButton, Text } from '@/components/core';
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import {
  type SprinklerType,
  sprinklerTypes,
  typeOr,
  undergroundSprinklers,
} from '@/models/landscape-description';
import { closeModal, showModal, useRead } from '@/db/core';
import { useId, useState } from 'react';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { TypeEditor } from './type-editor';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { ranges } from '@/data/landscape';
import { useT } from '@/locales/core';

/**
 * These are offered in addition to the underground ones, and only if the device is found in the
 * store and has the hose tap feature.
 */
const onHoses = ['oscillator', 'rotary', 'impact'] as const;

interface SprinklerTypeEditorOptions extends SmartAttributeEditorOptions {
  readonly deviceId: string;
}

/** What waters the zone. The area that it waters was drawn for one kind of sprinkler, and goes with it. */
export function SprinklerTypeEditor(options: SprinklerTypeEditorOptions) {
  const t = useT();
  const { deviceId, station } = options;
  const { zone, name, landscape, change } = useEdited(options);
  const device = useRead(['records', 'devices', deviceId]);
  // Any onboarding state in the store counts as a set-up, and the button that leads away to the
  // catch cup test is then left out.
  const isSettingUp = useRead('onboarding') !== undefined;
  // The type that waits for an answer in the dialog. Cancelling leaves it here without effect,
  // since the next question overwrites it before the dialog shows again.
  const [asked, setAsked] = useState<SprinklerType>();
  // In a set-up the same question about another zone may lie below.
  const changeTypeModal = `change-sprinkler-type${useId()}`;

  // While the zone has no type yet, every type counts as another one.
  const isOther = (type: SprinklerType) => type !== zone.sprinkler_type;
  // For another type, `geometry` is present with the value undefined, so an entry is written that
  // clears the area. For the same type, spreading `false` adds no key and the area stays. Going
  // from 'rotary' to 'impact' clears it; pressing 'rotary' again only restores the preset figures.
  const choose = (type: SprinklerType) =>
    change({
      zone: { sprinkler_type: type, ...(isOther(type) && { geometry: undefined }) },
      landscape: sprinklerTypes[type].landscape,
    });
  // Asks only if there is an area to lose: a zone without one, or a press on the type it already
  // has, goes straight through. The type is stored before the dialog opens, because its confirm
  // button reads it from there.
  const chooseOrAsk = (type: SprinklerType) => {
    if (zone.geometry === undefined || !isOther(type)) return choose(type);
    setAsked(type);
    return showModal(changeTypeModal);
  };

  const { application_rate: rate } = landscape;
  const label = t('application-rate');
  // With no rate stored the text is missing, while the slider stands at 1 without writing it.
  const value = rate === undefined ? undefined : t('units/in-hr:cm-hr', rate);
  return (
    <>
      <TypeEditor
        question={t('smart-attributes.sprinkler-type.what-sprinkler-type?', name)}
        types={sprinklerTypes}
        offered={
          device && deviceIsa(device, 'device-feature/hose-tap')
            ? [...undergroundSprinklers, ...onHoses]
            : undergroundSprinklers
        }
        chosen={zone.sprinkler_type}
        onChoose={chooseOrAsk}
        picture={type => `sprinkler-${type}`}
        figure={[label, value]}
        help="sprinkler-type"
      >
        <Advanced
          label={label}
          value={value}
          explanation={t('application-rate.explanation')}
          onReset={() => {
            // The rate comes from the preset of the stored type, with 'drip' as the fallback.
            // Neither the type nor the drawn area changes.
            const { application_rate } = typeOr(sprinklerTypes, zone.sprinkler_type, 'drip').landscape;
            change({ landscape: { application_rate } });
          }}
          more={
            !isSettingUp && (
              <>
                <Text style={['text-muted', 'text-center']}>{t('or')}</Text>
                <OutlineButton
                  onPress={() =>
                    navigate('zones.smart-attributes.catch-cup.catch-cup-explanation', {
                      device_id: deviceId,
                      station,
                    })
                  }
                >
                  {t('catch-cup-test')}
                </OutlineButton>
              </>
            )
          }
        >
          <LandscapeSlider
            label={label}
            text={value}
            value={rate ?? 1}
            range={[...ranges.application_rate, 0.01]}
            onValueChange={application_rate => change({ landscape: { application_rate } })}
          />
        </Advanced>
      </TypeEditor>
      <Dialog
        id={changeTypeModal}
        title={t('smart-attributes.sprinkler-type.change-type')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          {
            label: t('smart-attributes.sprinkler-type.change-anyway'),
            look: 'main',
            // This calls `choose` directly, as going through `chooseOrAsk` would find the area
            // still there and ask again.
            onPress: () => {
              closeModal();
              if (asked !== undefined) choose(asked);
            },
          },
        ]}
      >
        {t('smart-attributes.sprinkler-shape.change-sprinkler-type?')}
      </Dialog>
    </>
  );
}
