export const setClipboard = (text: string): Promise<void> => navigator.clipboard.writeText(text);
