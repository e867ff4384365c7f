export { endChat, leaveChat, onBlur, onFocus, startChat } from './core';
export { sendMessage } from './sending';
