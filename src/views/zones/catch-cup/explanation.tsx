/*
 * Explains the measuring cup test before people start it: sample cups, a text, numbered steps and
 * links to help and the shop. It loads nothing about the zone itself; the route params it receives
 * go to ZoneScreen and, unchanged, on to the test when people press next.
 */
import { Button, HelpLink, Page, Text, View } from '@/components/core';
import { CatchCup } from '@/components/svg';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { helpUrl } from '@/data/help/urls';
import { navigate } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The order here is the order on screen, and the number shown is the index plus one. Each name is
 * also the end of a translation key, so step-2 reads smart-attributes.catch-cup.step-2; a further
 * step needs its text there too.
 */
const steps = ['step-1', 'step-2', 'step-3'] as const;

/** What the test with measuring cups is good for, and how it goes. */
export function CatchCupExplanationScreen(shown: ZoneParams) {
  // The cups drawn below are a fixed example of 14, 22 and 18 ml, not measurements. The volume
  // serves as the React key as well, so the numbers have to differ from one another.
  const t = useT();
  const shop = `${useRead('config.shop-url') ?? ''}/catch-cups`;
  return (
    <ZoneScreen {...shown}>
      <Page
        contentStyle={{ gap: 16 }}
        footer={
          <Button onPress={() => navigate('zones.smart-attributes.catch-cup.catch-cup-test', shown)}>
            {t('next')}
          </Button>
        }
      >
        <View style={['row', 'justify-center', 'pt-10', { gap: 16 }]}>
          {[14, 22, 18].map(ml => (
            <CatchCup key={ml} ml={ml} style={{ height: 110 }} />
          ))}
        </View>
        <Text accessibilityRole="header" style="h1">
          {t('smart-attributes.catch-cup.savings')}
        </Text>
        <Text style={['base-text', 'text-center']}>{t('smart-attributes.catch-cup.explanation')}</Text>
        <View style={['card', { gap: 12 }]}>
          {steps.map((step, index) => (
            <View key={step} style={['row', { gap: 12 }]}>
              <Text style={['base-text', 'bold', 'text-water']}>{index + 1}</Text>
              <Text style={['base-text', 'flex-1']}>{t(`smart-attributes.catch-cup.${step}`)}</Text>
            </View>
          ))}
        </View>
        <HelpLink logId="catch-cup-video" title={t('catch-cup-help')} uri={helpUrl('catch-cups-video')}>
          {t('smart-attributes.catch-cup.need-walkthrough')}
        </HelpLink>
        <HelpLink logId="catch-cup-help" title={t('catch-cup-help')} uri={helpUrl('catch-cups')}>
          {t('smart-attributes.catch-cup.read-more')}
        </HelpLink>
        <HelpLink logId="catch-cup-shop" title={t('catch-cups.buy')} uri={shop}>
          {t('smart-attributes.catch-cup.dont-have-cups')}
        </HelpLink>
      </Page>
    </ZoneScreen>
  );
}
