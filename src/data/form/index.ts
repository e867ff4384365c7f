/** Editing records: a copy to write in, and a save that loses nothing. */
export { recordForm } from './record-form';
export { saveAllEdits } from './by-itself';
export { goOn, holdWhile, savingModal, showWhile } from './show-while';
export { askToTryAgain, decideOnFailedSave, saveFailedModal } from './try-again';
export { tryUntilSaved } from './try-until-saved';
