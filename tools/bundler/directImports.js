/**
 * The bundler includes every module that an import reaches. These packages export hundreds of modules through one index,
 * but only a few are used. This Babel plugin rewrites each import to the module that defines the name.
 */
const { readFileSync } = require("node:fs");
const { posix } = require("node:path");

/** The index file of each package, and the prefix for importing the modules beside it. */
const INDEXES = {
  graphql: { folder: "graphql", file: "index.mjs", prefix: "graphql" },
  rxjs: { folder: "rxjs/dist/esm5", file: "index.js", prefix: "rxjs" },
};

const withoutComments = (code) => code.replace(/\/\*[\s\S]*?\*\/|\/\/.*/g, "");

/** Maps each name that an index exports, also through nested indexes, to its module and its name there. */
function readIndex(folder, file) {
  const code = withoutComments(readFileSync(`${__dirname}/../../node_modules/${folder}/${file}`, "utf8"));
  const exported = new Map();
  for (const [, names, source] of code.matchAll(/export \{([^}]*)\} from ["'](.+?)["']/g)) {
    const module = posix.join(posix.dirname(file), source);
    const nested = module.endsWith("/index.mjs") ? readIndex(folder, module) : undefined;
    for (const entry of names.split(",")) {
      const [name, alias = name] = entry.trim().split(" as ");
      exported.set(alias, nested?.get(name) ?? { module, name });
    }
  }
  return exported;
}

const indexCache = new Map();

function findModule(packageName, name) {
  const { folder, file, prefix } = INDEXES[packageName];
  if (!indexCache.has(packageName)) indexCache.set(packageName, readIndex(folder, file));
  const found = indexCache.get(packageName).get(name);
  return found && { source: `${prefix}/${found.module}`, name: found.name };
}

module.exports = ({ types: t }) => {
  /** Writes a separate statement for each name that is found. Other names stay in the original statement. */
  function redirect(path, getName, createStatement) {
    const { source, specifiers } = path.node;
    const modules = specifiers.map((specifier) => findModule(source.value, getName(specifier)?.name));
    if (!modules.some(Boolean)) return;

    const direct = modules.flatMap((module, index) =>
      module ? createStatement(specifiers[index], t.identifier(module.name), t.stringLiteral(module.source)) : [],
    );
    const kept = specifiers.filter((_, index) => !modules[index]);
    path.replaceWithMultiple(kept.length > 0 ? [...direct, { ...path.node, specifiers: kept }] : direct);
  }

  return {
    visitor: {
      Program(program) {
        const statements = program.get("body").filter(({ node }) => Object.hasOwn(INDEXES, node.source?.value));
        for (const path of statements) {
          if (path.isImportDeclaration()) {
            redirect(
              path,
              ({ imported }) => imported,
              ({ local }, name, source) => t.importDeclaration([t.importSpecifier(local, name)], source),
            );
          } else if (path.isExportNamedDeclaration()) {
            redirect(
              path,
              ({ local }) => local,
              ({ exported }, name, source) =>
                t.exportNamedDeclaration(null, [t.exportSpecifier(name, exported)], source),
            );
          }
        }
        if (statements.length > 0) program.scope.crawl();
      },
    },
  };
};
