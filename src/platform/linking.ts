/** Opens an address with whatever the phone opens it with. */
export async function openUrl(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}

/** Opens the app's own page in the phone's settings. */
export const openSettings = (): Promise<void> => openUrl('app-settings:');

/** Opens one of Android's own pages, such as "android.settings.LOCATION_SOURCE_SETTINGS". */
export const sendIntent = (action: string): Promise<void> => openUrl(`intent:#Intent;action=${action};end`);
