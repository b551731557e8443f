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
const ALREADY_COMPRESSED = /^(image\/(?!svg)|font\/woff)/;
/** Matches file names into which the bundler has put a hash of the content. */
const HASHED = /[.-][0-9a-f]{20,}\./;

interface WebFile {
  type: string;
  content: Uint8Array<ArrayBuffer>;
  compressed?: Uint8Array<ArrayBuffer>;
}

async function readWebFile(root: string, path: string): Promise<WebFile | undefined> {
  const read = await readFile(join(root, path)).catch(() => undefined);
  if (!read) return undefined;
  const content = new Uint8Array(read);
  const type = TYPES[extname(path)] ?? "application/octet-stream";
  if (ALREADY_COMPRESSED.test(type)) return { type, content };
  const params = { [constants.BROTLI_PARAM_QUALITY]: 6 };
  return { type, content, compressed: new Uint8Array(await compress(content, { params })) };
}

/** Serves the files of a web build, compressed and with cache headers, as a CDN would. */
export function createWebFiles(root: string) {
  /** Only files with a hash in their name, because their content never changes. */
  const cachedFiles = new Map<string, Promise<WebFile | undefined>>();

  function read(path: string): Promise<WebFile | undefined> {
    if (!HASHED.test(path)) return readWebFile(root, path);
    const loading = cachedFiles.get(path) ?? readWebFile(root, path);
    cachedFiles.set(path, loading);
    return loading;
  }

  /** Compresses all scripts in advance, so that the first page load is as fast as later ones. */
  async function compressScripts(): Promise<void> {
    const paths = await readdir(root, { recursive: true });
    await Promise.all(paths.filter((path) => extname(path) === ".js").map((path) => read(`/${path}`)));
  }
  compressScripts().catch(() => console.error(`There is no web build in ${root} yet.`));

  return async function webFile(request: Request, pathname: string): Promise<Response | undefined> {
    if (request.method !== "GET") return undefined;
    const path = pathname === "/" ? "/index.html" : normalize(decodeURIComponent(pathname));
    const file = await read(path);
    if (!file) {
      cachedFiles.delete(path);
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
