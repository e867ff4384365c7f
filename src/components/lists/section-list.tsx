import { SectionList as NativeSectionList, type SectionListProps as NativeProps } from 'react-native';
import { type ListStyles, useListStyles } from './list-styles';
import type { ReactElement } from 'react';
import type { Styled } from '../impl/styled';

interface Section<Item> {
  readonly title: string;
  readonly data: readonly Item[];
}

type SectionListProps<Item> = Styled<
  NativeProps<Item, Section<Item>>,
  keyof ListStyles | 'sections' | 'renderSectionHeader'
> &
  ListStyles & {
    readonly sections: readonly Section<Item>[];
    readonly renderSectionHeader?: (title: string) => ReactElement;
  };

/** A long list in parts, each under its title. */
export const SectionList = <Item,>({
  logId,
  renderSectionHeader,
  refreshing = false,
  ...props
}: SectionListProps<Item>) => (
  <NativeSectionList
    {...props}
    {...useListStyles(props)}
    testID={logId}
    refreshing={refreshing}
    renderSectionHeader={renderSectionHeader && (({ section }) => renderSectionHeader(section.title))}
  />
);
