/*
 * Wraps React Native's section list so that it takes styles by name, passes logId on as the
 * testID, and calls the header function with the section itself instead of an object around it.
 * Without a header function, none is handed on.
 */
import { type ListStyles, useListStyles } from './list-styles';
import { type SectionListProps as NativeProps, SectionList as NativeSectionList } from 'react-native';
import type { ReactElement } from 'react';
import type { Styled } from '../styled';

interface Titled {
  readonly title: string;
  readonly data: readonly unknown[];
}

/**
 * The type of a row follows from the section's own data, so callers need not state it separately.
 */
type ItemOf<Section extends Titled> = Section['data'][number];

type SectionListProps<Section extends Titled> = Styled<
  NativeProps<ItemOf<Section>, Section>,
  keyof ListStyles | 'sections' | 'renderSectionHeader'
> &
  ListStyles & {
    readonly sections: readonly Section[];
    readonly renderSectionHeader?: (section: Section) => ReactElement;
  };

/** A long list in parts, each under its title. */
export const SectionList = <Section extends Titled>({
  logId,
  renderSectionHeader,
  refreshing = false,
  ...props
}: SectionListProps<Section>) => (
  <NativeSectionList<ItemOf<Section>, Section>
    {...props}
    {...useListStyles(props)}
    testID={logId}
    refreshing={refreshing}
    renderSectionHeader={renderSectionHeader && (({ section }) => renderSectionHeader(section as Section))}
  />
);
