import { createElement, type MouseEvent, type ReactElement, type ReactNode } from 'react';
import * as ReactNative from 'react-native';
import { openerOf } from './appAddress';
import type { MarkdownScope } from './markdownScope';

// The browser's own elements: React Native's carry much for each that a text has no use for. Looks are inherited.

export const box = (scope: MarkdownScope, ...children: ReactNode[]) =>
  createElement('div', { className: classOf(scope, BOX) }, ...children);

/** Around the whole text. */
export const frame = (scope: MarkdownScope, ...children: ReactNode[]) =>
  createElement('div', { className: classOf(scope, FRAME) }, ...children);

/** Lines of text, which break at the edge of the box around them. */
export const textBlock = (scope: MarkdownScope, ...children: ReactNode[]) =>
  createElement('div', { dir: 'auto', className: classOf(scope, TEXT) }, ...children);

/** The browser's headings have margins and letters of their own. */
export const heading = (scope: MarkdownScope, level: number, ...children: ReactNode[]) =>
  createElement(
    'div',
    { role: 'heading', 'aria-level': level, dir: 'auto', className: classOf(scope, TEXT) },
    ...children,
  );

/** Some words within a text. */
export const words = (scope: MarkdownScope, ...children: ReactNode[]) =>
  createElement('span', { className: classOf(scope, WORDS) }, ...children);

/** Another page opens beside the app, and can't reach back to it. */
export function link(scope: MarkdownScope, address: string, ...children: ReactNode[]) {
  const open = openerOf(address);
  const onClick = (event: MouseEvent) => {
    event.preventDefault();
    open?.();
  };
  const target = open ? { onClick } : { target: '_blank', rel: 'noopener noreferrer' };
  return createElement('a', { href: address, className: classOf(scope, WORDS), ...target }, ...children);
}

/** What turns a view or a text into a part of the line that it stands in. */
export const IN_LINE: { box: object; text: object } = {
  box: { display: 'inline-flex' },
  text: { display: 'inline' },
};

const WORDS = {};
const TEXT = { borderWidth: 0, borderStyle: 'solid', boxSizing: 'border-box', minWidth: 0 };
const BOX = { ...TEXT, display: 'flex', flexDirection: 'column', flexShrink: 0 };
const FRAME = {
  ...BOX,
  fontFamily: 'System',
  overflowWrap: 'break-word',
  userSelect: 'text',
  whiteSpace: 'pre-wrap',
};

const classes = new WeakMap<MarkdownScope, Map<object, string>>();

/**
 * The classes that React Native for the web makes of a style, written out once for all elements that look so. At one
 * place may stand a text or, where it holds a picture, a box.
 */
function classOf(scope: MarkdownScope, base: object): string {
  const known = classes.get(scope) ?? new Map<object, string>();
  classes.set(scope, known);
  let names = known.get(base);
  if (names === undefined) {
    const { only: style } = ReactNative.StyleSheet.create({ only: { ...base, ...scope.own } });
    names = webElement('div', { style }).props.className ?? '';
    known.set(base, names);
  }
  return names;
}

const { unstable_createElement: webElement } = ReactNative as unknown as {
  unstable_createElement: (kind: string, props: object) => ReactElement<{ className?: string }>;
};
