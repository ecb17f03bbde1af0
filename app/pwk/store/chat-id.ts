const randomText = () => Math.random().toString(36).slice(2, 15);

export const newChatId = () => randomText() + randomText() + randomText();
