type LocalFile = { uri: string; name: string; type: string };

/** The form value that uploads this file: in browsers, the content itself. */
export async function toFormFile({ uri, name, type }: LocalFile): Promise<object> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
