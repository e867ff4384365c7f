/*
 * Shows the help sections for one kind of device, each of which unfolds into links to its pages.
 * Focusing the screen starts openHelp, while the sections are read from the store and appear once
 * they are there. Until then NothingYet tells loading apart from having found nothing. The row
 * with the model leads to the choice of another device.
 */
import {
  ActivityIndicator,
  Collapsible,
  EmptyList,
  Icon,
  Page,
  Pressable,
  Row,
  Screen,
  Section,
  Text,
  View,
} from '@/components/core';
import { helpModelOf, openHelp, readHelpSections } from '@/data/help';
import { useRead, useTracked } from '@/db/core';
import { HelpCategoryItem } from './category-item';
import type { HelpSection } from '@/schema/help';
import { ModelPicture } from './model-picture';
import { Picture } from '@/components/art/picture';
import type { RouteTable } from '@/schema/routes';
import { navigate } from '@/lib/navigation';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** A part of the help that unfolds into its pages. */
function HelpSectionCard({ title, categories = [] }: HelpSection) {
  // Each card starts folded and keeps its own state, so opening one does not close another.
  const [isCollapsed, setCollapsed] = useState(true);
  return (
    <View style={['card', 'pv-0']}>
      <Pressable
        logId={`help-section-${title}`}
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => setCollapsed(!isCollapsed)}
        style={['row', 'align-center', 'justify-between', { minHeight: 52 }]}
      >
        <Text accessibilityRole="header" style="h2">
          {title}
        </Text>
        <Icon name={isCollapsed ? 'chevron-down' : 'chevron-up'} style="text-muted" accessibilityLabel="" />
      </Pressable>
      <Collapsible collapsed={isCollapsed}>
        {categories.map(category => (
          <HelpCategoryItem key={category.id} {...category} />
        ))}
      </Collapsible>
    </View>
  );
}

/**
 * Shown only when there are no sections. The state in the store decides between a spinner and the
 * text that nothing was found.
 */
function NothingYet() {
  const t = useT();
  // Only an explicit false ends the spinner. Before the load has begun the value may be undefined,
  // and treating that as finished would flash the not-found text on arrival.
  if (useRead('forms.help.loading?') !== false) {
    return <ActivityIndicator />;
  }
  return (
    <EmptyList
      title={t('help.content-not-found')}
      text={`${t('help.sorry-content-not-found')} ${t('help.not-found-check-internet')}`}
    />
  );
}

/** The help for one kind of device. */
export function DeviceHelpScreen({ hw_match }: RouteTable['my-tavlo.help.device']) {
  const t = useT();
  // Tracking the read makes the page render again when the store gets new sections for this
  // hw_match.
  const sections = useTracked(() => readHelpSections(hw_match));
  // Without a known model the row at the top is left out, but the sections are still shown.
  const model = helpModelOf(hw_match);
  return (
    <Screen focus={() => void openHelp(hw_match)}>
      <Page>
        <View style={['r-16', 'overflow-hidden']}>
          <Picture name="help-banner" style="w-100%" />
        </View>
        <Text accessibilityRole="header" style="h1">
          {t('help.hi-how-can-we-help')}
        </Text>
        {model && (
          <Section>
            <Row
              left={<ModelPicture model={model.model} size={44} />}
              title={t(model.description)}
              onPress={() => navigate('my-tavlo.help.select-device')}
            />
          </Section>
        )}
        {sections.map(section => (
          <HelpSectionCard key={section.title} {...section} />
        ))}
        {sections.length === 0 && <NothingYet />}
      </Page>
    </Screen>
  );
}
