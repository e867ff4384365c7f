/*
 * Offers two ways to make a program and hands the same route params to either. The basic way goes
 * straight to its first question, about the name. The advanced way first calls into the program
 * form and then opens the full editor.
 */
import { Button, OutlineButton, Page, Screen, Text, View } from '@/components/core';
import type { ProgramParams } from '@/schema/forms/programs';
import { goOnWithAdvancedProgram } from '@/data/program/form';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/** By a few questions, or all on one page: how people want to make the program. */
export function ProgramTypeScreen(params: ProgramParams) {
  const t = useT();
  // The order matters: goOnWithAdvancedProgram is called before the editor opens, so the editor is
  // not asked for ahead of that call.
  const openEditor = () => {
    goOnWithAdvancedProgram(params);
    navigate('programs.edit', params);
  };
  return (
    <Screen>
      <Page>
        <Text accessibilityRole="header" style={['h1', 'pv-10']}>
          {t('basic-programs.select-type')}
        </Text>
        <View style={['card', { gap: 12 }]}>
          <Text style="base-text">{t('basic-programs.five-steps')}</Text>
          <Button logId="basic-program" onPress={() => navigate('basic-programs.basic-program-name', params)}>
            {t('basic-programs.basic-program')}
          </Button>
        </View>
        <View style={['card', { gap: 12 }]}>
          <Text style="base-text">{t('basic-programs.advanced-programs')}</Text>
          <OutlineButton logId="advanced-program" onPress={openEditor}>
            {t('basic-programs.advanced-program')}
          </OutlineButton>
        </View>
      </Page>
    </Screen>
  );
}
