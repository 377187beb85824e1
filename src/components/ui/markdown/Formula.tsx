import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Path, Text as SvgText } from 'react-native-svg';
import { SideScroller } from '@/components/ui/list/SideScroller';
import { loadFormulas } from '@/domain/formulas/loadFormulas';
import type { FormulaPiece } from '@/domain/formulas/typesetFormula';
import { clock } from '@/platform/clock';
import { IN_LINE } from './elements';
import { MONOSPACE } from './markdownStyles';

type Typeset = Awaited<ReturnType<typeof loadFormulas>>['typesetFormula'];

interface Props {
  /** In TeX. */
  source: string;
  color: string;
  /** Of the text around it. */
  fontSize: number;
}

/** The typesetter counts in thousandths of the text's size. */
const SIZE = 1 / 1000;

let loaded: Typeset | undefined;

/** A formula within a text. Its parts stand in the line like words, so that it breaks like the text. */
export function InlineFormula(formula: Props) {
  const pieces = usePieces(formula.source, false);
  if (!pieces) return <Source {...formula} isWaiting={pieces === undefined} />;
  return pieces.map((piece, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a formula's parts never change places.
    <Piece key={index} {...formula} piece={piece} isInline />
  ));
}

/** A formula on lines of its own, which scrolls when it is wider than the text. */
export function BlockFormula(formula: Props) {
  const pieces = usePieces(formula.source, true);
  return (
    <SideScroller style={styles.scroller} contentStyle={styles.block}>
      {pieces?.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a formula's parts never change places.
        <Piece key={index} {...formula} piece={piece} />
      )) ?? <Source {...formula} isWaiting={pieces === undefined} />}
    </SideScroller>
  );
}

/** Undefined until the typesetter is there and has time for it, null for what it can't draw. */
function usePieces(source: string, isBlock: boolean): FormulaPiece[] | null | undefined {
  const [typeset, setTypeset] = useState(() => (isInTime() ? loaded : undefined));
  useEffect(() => {
    if (typeset) return;
    let draw: (() => void) | undefined;
    let isOver = false;
    const drawWith = (found: Typeset) => {
      if (isOver) return;
      draw = () => setTypeset(() => found);
      waiting.add(draw);
      startTurn();
    };
    loadFormulas().then(
      ({ typesetFormula }) => {
        loaded = typesetFormula;
        drawWith(typesetFormula);
      },
      () => drawWith(() => null),
    );
    return () => {
      isOver = true;
      if (draw) waiting.delete(draw);
    };
  }, [typeset]);
  return typeset?.(source, isBlock);
}

/** A chat may have thousands. Each takes a phone a millisecond or two, so the user can go on after so many. */
const MOST_AT_ONCE = 30;
const waiting = new Set<() => void>();
let drawnAtOnce = 0;
let isTurnComing = false;

function isInTime(): boolean {
  startTurn();
  return ++drawnAtOnce <= MOST_AT_ONCE;
}

function startTurn(): void {
  if (isTurnComing) return;
  isTurnComing = true;
  clock.setTimeout(() => {
    isTurnComing = false;
    const next = [...waiting].slice(0, MOST_AT_ONCE);
    drawnAtOnce = next.length;
    for (const draw of next) {
      waiting.delete(draw);
      draw();
    }
    if (next.length) startTurn();
  }, 0);
}

function Piece({
  source,
  color,
  fontSize,
  piece,
  isInline,
}: Props & { piece: FormulaPiece; isInline?: boolean }) {
  const { fontScale } = useWindowDimensions();
  const unit = fontSize * fontScale * SIZE;
  const { width, top, bottom, gap, outline, words } = piece;
  const height = (bottom - top) * unit;
  return (
    // In a line the box ends where the letters stand; what hangs below it is drawn over the edge.
    <View
      role="img"
      aria-label={source}
      style={[
        { width: (width + gap) * unit, height: isInline ? -top * unit : height },
        isInline ? IN_LINE.box : styles.centred,
      ]}
    >
      <Svg
        width={width * unit}
        height={height}
        viewBox={`0 ${top} ${width} ${bottom - top}`}
        style={styles.drawing}
      >
        <Path d={outline} fill={color} />
        {words.map(({ text, x, y, size }) => (
          <SvgText key={`${x} ${y}`} x={x} y={y} fontSize={size} fill={color}>
            {text}
          </SvgText>
        ))}
      </Svg>
    </View>
  );
}

/** What can't be drawn is shown as it was written; what only waits keeps its place free. */
function Source({ source, color, isWaiting }: Props & { isWaiting: boolean }) {
  return <Text style={[styles.source, { color }, isWaiting && styles.waiting, IN_LINE.text]}>{source}</Text>;
}

const styles = StyleSheet.create({
  scroller: { marginTop: 4, marginBottom: 8 },
  block: { flexGrow: 1, paddingVertical: 4 },
  // Unlike other ways to the middle, this one keeps the beginning of a wide formula in reach.
  centred: { marginHorizontal: 'auto' },
  drawing: { position: 'absolute', top: 0, left: 0, overflow: 'visible' },
  source: { fontFamily: MONOSPACE, fontSize: 14 },
  waiting: { opacity: 0 },
});
