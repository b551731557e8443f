/** The runtime of the binary form. The app speaks JSON, so it is evaluated on first use, never at start-up. */
export function loadWire(): typeof import("@bufbuild/protobuf/wire") {
  return require("@bufbuild/protobuf/wire");
}
