import { expect, test } from "vitest";
import { allowedSource } from "./origin";

test.each([
  ["https://shop.example/faq#환불", true],
  ["HTTP://shop.example", true],
  ["javascript:alert(1)//https://shop.example", false],
  ["data:text/html,<script>alert(1)</script>", false],
  ["file:///data/data/app/files/mmkv", false],
  ["blob:https://shop.example/1", false],
  ["/index.html", false],
  ["", false],
])("%s opens as a page: %s", (uri, opens) => {
  expect(allowedSource({ uri })).toEqual({ uri: opens ? uri : "about:blank" });
});
