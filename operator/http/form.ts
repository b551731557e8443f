/** Reads a form with Node's `formData`, because React Native's types cannot iterate one. */
export async function readForm(request: Request): Promise<Map<string, string | Blob>> {
  const form = (await request.formData()) as unknown as Iterable<[string, string | Blob]>;
  return new Map(form);
}
