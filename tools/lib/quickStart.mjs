import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

function rewrite(file, change) {
  writeFileSync(file, change(readFileSync(file, "utf8")));
}

/** Two things that the bundler has no setting for, and that bring Home sooner in a browser. */
export function quickenStart(folder) {
  rewrite(join(folder, "index.html"), (page) => {
    // Nearly all of the entry script runs at once, so the browser may as well compile it while it arrives.
    const [, entry] = page.match(/src="(\S+\/index-\w+\.js)"/);
    rewrite(join(folder, entry), (script) => `//# allFunctionsCalledOnLoad\n${script}`);

    // Home needs nothing of what the other screens share; src/app/sharedCode.web.ts fetches it with the first of them.
    const shared = /<script src="(\S+\/__common-\w+\.js)" defer><\/script>/;
    return page.replace(shared, '<meta name="shared-code" content="$1">');
  });
}
