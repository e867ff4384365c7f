/** Editing records: a copy to write in, and a save that loses nothing. */
export { editedFields, layOver } from './lay-over';
export { recordForm, saveAllEdits } from './record-form';
export { goOn, holdWhile, savingModal, showWhile } from './show-while';
export { askToTryAgain, decideOnFailedSave, saveFailedModal } from './try-again';
export { tryUntilSaved } from './try-until-saved';
