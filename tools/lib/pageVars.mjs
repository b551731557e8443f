import ts from "typescript";

/** These say for which page a function runs. */
const namesPage = new Set(["runInPage", "runInFront"]);
/** These run the function that they get later, or while a component renders. */
const runsLater = new Set([
  ...["then", "catch", "finally", "setTimeout", "setInterval", "runInQueue", "loadUntilDone"],
  ...["useEffect", "useLayoutEffect", "useState", "useMemo"],
  // A covered page still gets these.
  ...["onMessage", "onLoad", "onError"],
]);
/** These run it at once. */
const runsAtOnce = new Set(["map", "flatMap", "filter", "find", "findLast", "some", "every", "forEach", "reduce"]);

const nameOf = (expression) => (ts.isPropertyAccessExpression(expression) ? expression.name : expression).getText();

/** Components and hooks run while their page renders. */
const isRendered = ({ name }) => /^(use)?[A-Z]/.test(name?.getText() ?? "");

const isPageVar = ({ initializer }) =>
  initializer !== undefined && ts.isCallExpression(initializer) && nameOf(initializer.expression) === "makePageVar";

/** Returns the function that a declared name stands for, also behind a wrapper such as `useCallback` or `useSendOnce`. */
function functionOf(declaration) {
  if (ts.isFunctionLike(declaration)) return declaration;
  const isFirstOfArray = ts.isBindingElement(declaration) && declaration.parent.elements[0] === declaration;
  const { initializer } = isFirstOfArray ? declaration.parent.parent : declaration;
  if (!initializer || ts.isFunctionLike(initializer)) return initializer;
  return ts.isCallExpression(initializer) ? initializer.arguments.find(ts.isFunctionLike) : undefined;
}

/** Returns what an effect returns. `useFocusEffect` gets its effect through `useCallback`. */
function cleanUpsOf(effect) {
  if (ts.isCallExpression(effect)) return effect.arguments.flatMap(cleanUpsOf);
  if (!ts.isFunctionLike(effect)) return [];
  if (!ts.isBlock(effect.body)) return [effect.body];
  return effect.body.statements.filter(ts.isReturnStatement).flatMap(({ expression }) => expression ?? []);
}

/**
 * Returns the expressions in these files that use the page in front at a moment when another page can be in front: after
 * `await`, in the callback of a promise or timer, in an effect, or while a component renders. A call counts, too, if the
 * called function uses the page in front.
 */
export function findLateUses(program, files) {
  const checker = program.getTypeChecker();
  const lateUses = new Set();
  /** For each function, whether it uses the page in front. */
  const answers = new Map();

  function declarationOf(identifier) {
    const symbol = checker.getSymbolAtLocation(identifier);
    const isImported = symbol && symbol.flags & ts.SymbolFlags.Alias;
    return (isImported ? checker.getAliasedSymbol(symbol) : symbol)?.valueDeclaration;
  }

  /** True for a page variable, and for a function that uses the page in front. */
  function needsPage(expression) {
    if (ts.isPropertyAccessExpression(expression))
      return expression.name.text === "begin" && needsPage(expression.expression);
    const declaration = ts.isIdentifier(expression) && declarationOf(expression);
    if (!declaration) return false;
    const called = functionOf(declaration);
    return isPageVar(declaration) || expression.text === "keepPage" || Boolean(called && usesPage(called));
  }

  function usesPage(called) {
    if (answers.has(called)) return answers.get(called);
    answers.set(called, false);
    visit(called.body, { isLate: isRendered(called), onUse: () => answers.set(called, true) });
    return answers.get(called);
  }

  function visit(node, scope) {
    if (!node || ts.isFunctionLike(node)) return;
    ts.forEachChild(node, (child) => visit(child, scope));
    if (ts.isAwaitExpression(node)) scope.isLate = true;
    if (ts.isCallExpression(node)) visitCall(node, scope);
    if (ts.isJsxAttribute(node) && runsLater.has(node.name.getText()) && node.initializer?.expression)
      visitLate(node.initializer.expression, scope);
  }

  function visitLate(callback, scope) {
    if (needsPage(callback)) lateUses.add(callback);
    if (ts.isFunctionLike(callback)) visit(callback.body, { ...scope, isLate: true });
  }

  function visitCall(call, scope) {
    const name = nameOf(call.expression);
    for (const argument of call.arguments) {
      const { body } = ts.isFunctionLike(argument) ? argument : {};
      if (namesPage.has(name)) visit(body, { isLate: false, onUse() {} });
      else if (runsAtOnce.has(name)) visit(body, scope);
      else if (runsLater.has(name)) visitLate(argument, scope);
      if (/^use.*Effect$/.test(name)) for (const cleanUp of cleanUpsOf(argument)) visitLate(cleanUp, scope);
    }
    if (!needsPage(call.expression)) return;
    if (scope.isLate) lateUses.add(call);
    else scope.onUse();
  }

  function visitFunctions(node) {
    if (ts.isFunctionLike(node)) usesPage(node);
    ts.forEachChild(node, visitFunctions);
  }

  for (const file of files) visitFunctions(program.getSourceFile(file));
  return [...lateUses].filter((use) => files.includes(use.getSourceFile().fileName));
}
