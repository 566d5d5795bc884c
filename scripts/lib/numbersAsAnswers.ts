import { type BinaryExpression, type Node, SyntaxKind } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Type, TypeFlags } from 'typescript/sync';

import type { Sources } from './sources';

const isAnd = (node: Node): node is BinaryExpression =>
  is.isBinaryExpression(node) && node.operatorToken.kind === SyntaxKind.AmpersandAmpersandToken;
const isOr = (node: Node): node is BinaryExpression =>
  is.isBinaryExpression(node) && node.operatorToken.kind === SyntaxKind.BarBarToken;

const ASKING: readonly ((node: Node) => boolean)[] = [
  is.isPrefixUnaryExpression,
  is.isIfStatement,
  is.isExpressionStatement,
  is.isSpreadAssignment,
  is.isJsxSpreadAttribute,
];

/** Nobody gets to see the value, only whether there is one. */
function isOnlyAsked(node: Node): boolean {
  const { parent } = node;
  if (is.isConditionalExpression(parent) && parent.condition === node) return true;
  if (isOr(parent) && parent.left === node) return true;
  if (is.isParenthesizedExpression(parent) || is.isConditionalExpression(parent)) return isOnlyAsked(parent);
  if (isAnd(parent) || isOr(parent)) return isOnlyAsked(parent);
  return ASKING.some((isOne) => isOne(parent));
}

const partsOf = (type: Type): readonly Type[] => (type.isUnionType() ? type.getTypes() : [type]);
const isNumber = ({ flags }: Type): boolean => (flags & (TypeFlags.NumberLike | TypeFlags.BigIntLike)) !== 0;
const isNothing = ({ flags }: Type): boolean => (flags & (TypeFlags.Void | TypeFlags.Undefined)) !== 0;

/**
 * Conditions that are numbers, as in `count && <View />`: without any the answer is 0. Drawn it stands there as a "0",
 * on phones it is an error, as text belongs into text elements. Numbers that the types hold for others than 0 count,
 * too: they come from the service.
 */
export const numbersAsAnswers = (sources: Sources): string[] =>
  sources.find((file, checker) => {
    const found: BinaryExpression[] = [];
    const visit = (node: Node): void => {
      if (isAnd(node) && !isOnlyAsked(node)) found.push(node);
      node.forEachChild(visit);
    };
    visit(file);
    if (found.length === 0) return [];
    const conditions = checker.getTypeAtLocation(found.map(({ left }) => left));
    const answers = checker.getTypeAtLocation(found.map(({ right }) => right));
    return found.flatMap(({ left }, at) => {
      const [condition, answer] = [conditions[at], answers[at]];
      if (!condition || !answer || !partsOf(condition).some(isNumber)) return [];
      const isCounted = partsOf(answer).some(isNumber) || partsOf(answer).every(isNothing);
      // One that was handed over to be drawn is as its owner wants it.
      const isFine = isCounted || checker.typeToString(condition) === 'ReactNode';
      return isFine ? [] : [left.getText(file)];
    });
  });
