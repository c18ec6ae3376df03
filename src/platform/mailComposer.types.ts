export type Mail = { recipients: string[]; subject: string; body?: string };

/** Opens a new message in the phone's mail app. Rejects if there is none. */
export type ComposeMail = (mail: Mail) => Promise<void>;
