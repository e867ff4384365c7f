/*
 * Shows the current server as a small link and opens a sheet to pick another, except in
 * production, where nothing is drawn.
 */
import { Dialog, RadioList, TextButton } from '@/components/core';
import { chooseServer, servers } from '@/data/session';
import { closeModal, showModal, useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The link opens the dialog by this id, so both have to use the same one.
 */
const modal = 'server-selection';

/** For those who build and test the app: which cloud it talks with. */
export function ServerSelection() {
  const t = useT();
  const env = useRead('config.env') ?? 'prod';
  // Without a chosen server the environment names it, and without an environment it is prod, which
  // hides the whole component.
  const server = useRead('config.server') ?? env;
  if (env === 'prod') return null;
  return (
    <>
      <TextButton textStyle={['fs-13', 'text-muted']} onPress={() => showModal(modal)}>
        {t('env-format', t(server))}
      </TextButton>
      <Dialog id={modal} title={t('session.server')} sheet>
        <RadioList
          accessibilityLabel={t('session.server')}
          choices={servers.map(value => ({ value, title: t(value) }))}
          value={server}
          onValueChange={chosen => {
            chooseServer(chosen);
            closeModal();
          }}
        />
      </Dialog>
    </>
  );
}
