/**
 * The bundler ships every module that an import reaches. These packages offer hundreds through one index, and the app
 * and its libraries use a handful: this Babel plugin points each import at the module that holds the name.
 */
const { readFileSync } = require("node:fs");
const { posix } = require("node:path");

/** Where each package's index lies, and how the modules beside it are imported. */
const INDEXES = {
  graphql: { folder: "graphql", file: "index.mjs", prefix: "graphql" },
  rxjs: { folder: "rxjs/dist/esm5", file: "index.js", prefix: "rxjs" },
  ramda: { folder: "ramda/src", file: "index.mjs", prefix: "ramda/src" },
};

const withoutComments = (code) => code.replace(/\/\*[\s\S]*?\*\/|\/\/.*/g, "");

/** What an index hands on, through further indexes too: each name with its module and the name that it has there. */
function readIndex(folder, file) {
  const code = withoutComments(readFileSync(`${__dirname}/../../node_modules/${folder}/${file}`, "utf8"));
  const exported = new Map();
  for (const [, names, source] of code.matchAll(/export \{([^}]*)\} from ["'](.+?)["']/g)) {
    const module = posix.join(posix.dirname(file), source);
    const further = module.endsWith("/index.mjs") ? readIndex(folder, module) : undefined;
    for (const entry of names.split(",")) {
      const [name, alias = name] = entry.trim().split(" as ");
      exported.set(alias, further?.get(name) ?? { module, name });
    }
  }
  return exported;
}

const known = new Map();

function homeOf(packageName, name) {
  const { folder, file, prefix } = INDEXES[packageName];
  if (!known.has(packageName)) known.set(packageName, readIndex(folder, file));
  const home = known.get(packageName).get(name);
  return home && { source: `${prefix}/${home.module}`, name: home.name };
}

module.exports = ({ types: t }) => {
  /** Moves each name that is found into a statement of its own; what is not found stays as it was written. */
  function redirect(path, nameOf, statementFor) {
    const { source, specifiers } = path.node;
    const homes = specifiers.map((specifier) => homeOf(source.value, nameOf(specifier)?.name));
    if (!homes.some(Boolean)) return;

    const direct = homes.flatMap((home, place) =>
      home ? statementFor(specifiers[place], t.identifier(home.name), t.stringLiteral(home.source)) : [],
    );
    const kept = specifiers.filter((_, place) => !homes[place]);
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
