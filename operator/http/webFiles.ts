import { readdir, readFile } from "node:fs/promises";
import { extname, join, normalize } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants } from "node:zlib";

const compress = promisify(brotliCompress);

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".map": "application/json",
  ".svg": "image/svg+xml",
  ".txt": "text/plain; charset=utf-8",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".gif": "image/gif",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".otf": "font/otf",
  ".woff": "font/woff",
  ".woff2": "font/woff2",
};
/** These are packed already. */
const PACKED = /^(image\/(?!svg)|font\/woff)/;
/** The bundler puts a digest of the content into these names. */
const HASHED = /[.-][0-9a-f]{20,}\./;

interface WebFile {
  type: string;
  content: Uint8Array<ArrayBuffer>;
  compressed?: Uint8Array<ArrayBuffer>;
}

async function load(root: string, path: string): Promise<WebFile | undefined> {
  const read = await readFile(join(root, path)).catch(() => undefined);
  if (!read) return undefined;
  const content = new Uint8Array(read);
  const type = TYPES[extname(path)] ?? "application/octet-stream";
  if (PACKED.test(type)) return { type, content };
  const params = { [constants.BROTLI_PARAM_QUALITY]: 6 };
  return { type, content, compressed: new Uint8Array(await compress(content, { params })) };
}

/** Serves the app as its web build left it, in the way a content network would. */
export function createWebFiles(root: string) {
  /** A file with a digest in its name never changes. */
  const kept = new Map<string, Promise<WebFile | undefined>>();

  function read(path: string): Promise<WebFile | undefined> {
    if (!HASHED.test(path)) return load(root, path);
    const loading = kept.get(path) ?? load(root, path);
    kept.set(path, loading);
    return loading;
  }

  /** Scripts are packed before the first page asks for them: no start of the app should wait for that. */
  async function packScripts(): Promise<void> {
    const paths = await readdir(root, { recursive: true });
    await Promise.all(paths.filter((path) => extname(path) === ".js").map((path) => read(`/${path}`)));
  }
  packScripts().catch(() => console.error(`There is no web build in ${root} yet.`));

  return async function webFile(request: Request, pathname: string): Promise<Response | undefined> {
    if (request.method !== "GET") return undefined;
    const path = pathname === "/" ? "/index.html" : normalize(decodeURIComponent(pathname));
    const file = await read(path);
    if (!file) {
      kept.delete(path);
      return undefined;
    }

    const headers = new Headers({
      "content-type": file.type,
      "cache-control": HASHED.test(path) ? "public, max-age=31536000, immutable" : "no-cache",
      vary: "accept-encoding",
    });
    if (!file.compressed || !/\bbr\b/.test(request.headers.get("accept-encoding") ?? "")) {
      return new Response(file.content, { headers });
    }
    headers.set("content-encoding", "br");
    return new Response(file.compressed, { headers });
  };
}
