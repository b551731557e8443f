import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

function rewrite(file, change) {
  writeFileSync(file, change(readFileSync(file, "utf8")));
}

/** Makes two changes to a web build for which the bundler has no setting, so that Home shows sooner. */
export function speedUpStart(folder) {
  rewrite(join(folder, "index.html"), (page) => {
    // Makes the browser compile the entry script while it loads, because nearly all of it runs at once.
    const [, entry] = page.match(/src="(\S+\/index-\w+\.js)"/);
    rewrite(join(folder, entry), (script) => `//# allFunctionsCalledOnLoad\n${script}`);

    // Home does not need the code that other screens share. src/app/sharedCode.web.ts loads it with the first of them.
    const shared = /<script src="(\S+\/__common-\w+\.js)" defer><\/script>/;
    return page.replace(shared, '<meta name="shared-code" content="$1">');
  });
}
