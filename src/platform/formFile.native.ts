type FileAddress = { uri: string; name: string; type: string };

/** What a form takes to send this file along: the phone reads the content from its address. */
export const toFormFile = async (file: FileAddress): Promise<object> => file;
