type FileAddress = { uri: string; name: string; type: string };

/** What a form takes to send this file along: in a browser the content itself. */
export async function toFormFile({ uri, name, type }: FileAddress): Promise<object> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
