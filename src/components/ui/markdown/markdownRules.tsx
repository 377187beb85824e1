import { ScrollView, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { getColumnWidths } from '@/domain/markdown/columnWidths';
import type { MarkdownNode } from '@/domain/markdown/markdownTree';
import { Glyph } from '../glyphs';
import type { ThemeColors } from '../theme';
import { CodeBlock } from './CodeBlock';
import { linkProps } from './linkProps';
import { MarkdownImage } from './MarkdownImage';
import type { RenderRule, RenderRules } from './markdownRenderer';
import { createMathRenderRules } from './mathRules';

/** How each element is drawn. */
export const createRules = (colors: ThemeColors): RenderRules => ({
  ...RULES,
  ...createMathRenderRules(colors.text),
});

const paragraph: RenderRule = ({ inline }, { scope, renderChildren }) =>
  inline ? (
    <Text selectable style={scope.text}>
      {renderChildren()}
    </Text>
  ) : (
    <View style={scope.box}>{renderChildren()}</View>
  );

const heading: RenderRule = (node, context) => (
  <Text selectable role="heading" aria-level={Number(node.type.slice(-1))} style={context.scope.text}>
    {context.renderChildren()}
  </Text>
);

const box: RenderRule = (_node, { scope, renderChildren }) => (
  <View style={scope.box}>{renderChildren()}</View>
);

const span: RenderRule = (_node, { scope, renderChildren }) => (
  <Text style={scope.own}>{renderChildren()}</Text>
);

const code: RenderRule = ({ type, content, sourceInfo }) => (
  <CodeBlock
    code={content.replace(/\n$/, '')}
    language={type === 'fence' ? sourceInfo.trim().split(/\s/)[0] : undefined}
  />
);

const cell: RenderRule = (node, { scope, ancestors, renderChildren }) => {
  const table = ancestors.find(({ type }) => type === 'table');
  const width = table && ancestors[0]?.type === 'tr' ? getColumnWidths(table)[node.index] : undefined;
  return (
    <Text
      selectable
      style={[scope.text, { width }, alignment(node), isInLastRow(ancestors) && styles.withoutLine]}
    >
      {renderChildren()}
    </Text>
  );
};

/** There the table's own border is enough. */
const isInLastRow = ([row, part, table]: readonly MarkdownNode[]) =>
  row?.index === (part?.children.length ?? 0) - 1 && part?.index === (table?.children.length ?? 0) - 1;

const alignment = ({ attributes }: MarkdownNode) => {
  const side = /text-align:(left|center|right)/.exec(attributes.style ?? '')?.[1];
  return side && { textAlign: side as 'left' | 'center' | 'right' };
};

const RULES: RenderRules = {
  paragraph,
  textgroup: paragraph,
  heading1: heading,
  heading2: heading,
  heading3: heading,
  heading4: heading,
  heading5: heading,
  heading6: heading,
  strong: span,
  em: span,
  s: span,
  code_inline: ({ content }, { scope }) => <Text style={scope.own}>{content}</Text>,
  link: ({ attributes }, { scope, renderChildren }) => (
    <Text {...linkProps(attributes.href)} style={scope.own}>
      {renderChildren()}
    </Text>
  ),
  softbreak: () => '\n',
  hardbreak: () => '\n',
  image: ({ attributes, content }) => <MarkdownImage source={attributes.src ?? ''} alt={content} />,
  blockquote: box,
  bullet_list: box,
  ordered_list: box,
  list_item: (node, { scope, ancestors, renderChildren }) => (
    <View style={[styles.item, scope.box]}>
      <Marker node={node} list={ancestors[0]} style={scope.letters} />
      <View style={styles.itemContent}>{renderChildren()}</View>
    </View>
  ),
  hr: (_node, { scope }) => <View style={scope.box} />,
  fence: code,
  code_block: code,
  table: (_node, { scope, renderChildren }) => (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.scroller}>
      <View style={scope.box}>{renderChildren()}</View>
    </ScrollView>
  ),
  thead: box,
  tbody: box,
  tr: (_node, { renderChildren }) => <View style={styles.row}>{renderChildren()}</View>,
  th: cell,
  td: cell,
};

interface MarkerProps {
  node: MarkdownNode;
  list: MarkdownNode | undefined;
  style: TextStyle;
}

function Marker({ node: { index, attributes }, list, style }: MarkerProps) {
  if (attributes.checked) {
    const isDone = attributes.checked === 'true';
    return (
      <View role="checkbox" aria-checked={isDone} aria-disabled style={styles.marker}>
        <Glyph
          family="rounded"
          name={isDone ? 'checkbox' : 'square-outline'}
          size={18}
          color={style.color}
          style={{ lineHeight: style.lineHeight }}
        />
      </View>
    );
  }
  const text = list?.type === 'ordered_list' ? `${Number(list.attributes.start ?? 1) + index}.` : '•';
  return <Text style={[style, styles.marker]}>{text}</Text>;
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  marker: { minWidth: 24, paddingRight: 4 },
  itemContent: { flex: 1 },
  scroller: { marginVertical: 8, flexGrow: 0 },
  row: { flexDirection: 'row' },
  withoutLine: { borderBottomWidth: 0 },
});
