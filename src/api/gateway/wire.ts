/** Loads the protobuf library on first use, not at app start, because the app sends JSON. */
export function loadWire(): typeof import("@bufbuild/protobuf/wire") {
  return require("@bufbuild/protobuf/wire");
}
