import { createElement, type ReactNode } from 'react';
import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { openLink } from '@/platform/openLink';
import { openerOf } from './appAddress';
import type { MarkdownScope } from './markdownScope';

// What a text is made of. These are plain functions, as a component around each of hundreds of elements would cost. A
// child's place is its key: while a text grows, what stands already keeps its view.

export const box = ({ box: style }: MarkdownScope, ...children: ReactNode[]) =>
  createElement(View, { style }, ...children);

/** Around the whole text. */
export const frame = box;

/** Lines of text, which break at the edge of the box around them. */
export const textBlock = ({ text: style }: MarkdownScope, ...children: ReactNode[]) =>
  createElement(Text, { selectable: true, style }, ...children);

export const heading = ({ text: style }: MarkdownScope, level: number, ...children: ReactNode[]) =>
  createElement(Text, { selectable: true, role: 'heading', style, ...{ 'aria-level': level } }, ...children);

/** Some words within a text. */
export const words = ({ own: style }: MarkdownScope, ...children: ReactNode[]) =>
  createElement(Text, { style }, ...children);

export const link = ({ own: style }: MarkdownScope, address: string, ...children: ReactNode[]) =>
  createElement(
    Text,
    { accessibilityRole: 'link', onPress: openerOf(address) ?? (() => void openLink(address)), style },
    ...children,
  );

/** What turns a view or a text into a part of the line that it stands in. */
export const IN_LINE: { box: ViewStyle; text: TextStyle } = { box: {}, text: {} };
