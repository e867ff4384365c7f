/*
 * Builds the header of the professionals' device list from two flags in the store under
 * forms.device-list. While searching, a text field takes the place of the title and the search
 * icon changes; while devices are being chosen, the map icon is absent. Typed text is held locally
 * for the field and also handed to searchFor, which is how it leaves this header.
 */
import { Header, HeaderBackButton, HeaderTitle } from '../header';
import { Icon, type IconName } from '../icons/icon';
import { searchFor, toggleSearch } from '@/data/device-list';
import { showModal, useRead } from '@/db/core';
import { Pressable } from '../pressable';
import { TextInput } from '../text-input';
import { goBack } from '@/lib/navigation';
import { mapSelectionModal } from './map-selection-modal';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

function SearchField() {
  const t = useT();
  // Starts empty with each mount. The header mounts the field only while searching, so a search
  // that is closed and opened again begins with no text.
  const [text, setText] = useState('');
  return (
    <TextInput
      autoFocus
      logId="search-devices"
      accessibilityLabel={t('search-devices')}
      placeholder={t('search-devices')}
      placeholderTextColor={useTheme().colors['header-muted']}
      value={text}
      onChangeText={next => {
        setText(next);
        // Takes next, because text still holds the value from before this keystroke until the next
        // render.
        searchFor(next);
      }}
      style={['text-white', 'ph-10', { borderRadius: 12, backgroundColor: 'rgba(255, 255, 255, 0.14)' }]}
    />
  );
}

interface HeaderIconProps {
  readonly name: IconName;
  readonly onPress: () => void;
}

/**
 * The icon's name is its log id too, so the search button logs as search or search-off, depending
 * on what a press would do.
 */
const HeaderIcon = ({ name, onPress }: HeaderIconProps) => (
  <Pressable fades logId={name} onPress={onPress} style="align-center">
    <Icon name={name} style="color-white" />
  </Pressable>
);

/** Professionals search their many devices here, and see them on a map. */
export function ProDeviceListHeader() {
  const t = useT();
  // A flag that was never set reads as undefined; the strict comparison counts that as not
  // searching.
  const isSearching = useRead('forms.device-list.searching?') === true;
  const isChoosing = useRead('forms.device-list.multi-select?') === true;
  return (
    <Header
      left={<HeaderBackButton onPress={goBack} />}
      title={isSearching ? <SearchField /> : <HeaderTitle>{t('devices')}</HeaderTitle>}
      right={
        <>
          <HeaderIcon name={isSearching ? 'search-off' : 'search'} onPress={toggleSearch} />
          {!isChoosing && <HeaderIcon name="map" onPress={() => showModal(mapSelectionModal)} />}
        </>
      }
    />
  );
}
