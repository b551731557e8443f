/** React Native's types describe a form without a way to read it; this is Node's. */
export async function readForm(request: Request): Promise<Map<string, string | Blob>> {
  const form = (await request.formData()) as unknown as Iterable<[string, string | Blob]>;
  return new Map(form);
}
