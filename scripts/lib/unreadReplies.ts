import type { Expression, Node } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, SignatureKind, type Type, TypeFlags } from 'typescript/sync';

import type { Sources } from './sources';

/** Of a question, and of a change. */
const UNREAD = ['Envelope', 'Sent'];

/** `catch` has a way with every failure. */
const isRead = ({ expression: called }: Node & { expression?: Expression }): boolean =>
  called !== undefined && is.isPropertyAccessExpression(called) && called.name.text === 'catch';

/** A reply that nobody has looked into: `write`, `expectSuccess` and its neighbours make another type of it. */
const isUnread = (type: Type | undefined): boolean =>
  type !== undefined &&
  (type.isUnionType() ? type.getTypes() : [type]).some((one) => UNREAD.includes(one.getSymbol()?.name ?? ''));

const isNobody = (type: Type | undefined): boolean =>
  type !== undefined && (type.flags & (TypeFlags.Unknown | TypeFlags.Void | TypeFlags.Any)) !== 0;

/** What a function brings once it is done. */
function outcomeOf(work: Type | undefined, checker: Checker): Type | undefined {
  const [signature] = work ? checker.getSignaturesOfType(work, SignatureKind.Call) : [];
  const result = signature && checker.getReturnTypeOfSignature(signature);
  return result && checker.getAwaitedType(result);
}

function isForgotten(node: Node, checker: Checker): boolean {
  if (!is.isExpressionStatement(node) || !is.isAwaitExpression(node.expression)) return false;
  return !isRead(node.expression.expression) && isUnread(checker.getTypeAtLocation(node.expression));
}

const isHandedToNobody = (work: Expression, checker: Checker): boolean =>
  isUnread(outcomeOf(checker.getTypeAtLocation(work), checker)) &&
  isNobody(outcomeOf(checker.getContextualType(work), checker));

/**
 * Requests whose refusal would go unseen, since a refusal can come with a success status: `await api.…` for itself, and
 * what is handed to `useTask` and the like. `void` says that the outcome doesn't matter.
 */
export const unreadReplies = (sources: Sources): string[] =>
  sources.find((file, checker) => {
    if (file.fileName.includes('.test.')) return [];
    const found: Node[] = [];
    const visit = (node: Node): void => {
      if (isForgotten(node, checker)) found.push(node);
      if (is.isCallExpression(node)) found.push(...node.arguments.filter((work) => isHandedToNobody(work, checker)));
      node.forEachChild(visit);
    };
    visit(file);
    return found.map((node) => node.getText(file));
  });
