'use no memo';

import type { ReactNode } from 'react';
import { type ColorProp, FlexWidget, type HexColor, TextWidget } from 'react-native-android-widget';
import { type WidgetPalette, withAlpha } from './palette';

// The home screen draws these in no React tree: each is called as a plain function, so the compiler and hooks stay out.

interface Themed {
  palette: WidgetPalette;
}

const CARD = { width: 'match_parent', height: 'match_parent', borderRadius: 20, padding: 16 } as const;

const cardStyle = ({ bgFrom, bgTo }: WidgetPalette) => ({
  ...CARD,
  backgroundGradient: { from: bgFrom, to: bgTo, orientation: 'TOP_BOTTOM' as const },
});

/** What a widget shows until the app has run for the first time, and so has no language yet. */
export function WidgetSetupCard({ palette }: Themed) {
  return (
    <FlexWidget
      clickAction="OPEN_APP"
      accessibilityLabel="Corvanta"
      style={{ ...cardStyle(palette), alignItems: 'center', justifyContent: 'center' }}
    >
      <Disc palette={palette} emoji="✨" />
      <TextWidget
        text="Corvanta"
        style={{ fontSize: 14, fontWeight: 'bold', color: palette.text, marginBottom: 3 }}
      />
      <TextWidget
        text="Open the app to get started"
        style={{ fontSize: 11, color: palette.secondary, textAlign: 'center' }}
      />
    </FlexWidget>
  );
}

/** Opens a screen of the app wherever it is tapped but on a row's own place to tap. */
export function WidgetCard({
  palette,
  uri,
  label,
  children,
}: Themed & { uri: string; label: string; children: ReactNode }) {
  return (
    <FlexWidget
      clickAction="OPEN_URI"
      clickActionData={{ uri }}
      accessibilityLabel={label}
      style={cardStyle(palette)}
    >
      {children}
    </FlexWidget>
  );
}

export function WidgetHeaderRow({
  palette,
  title,
  countText,
}: Themed & { title: string; countText: string | null }) {
  return (
    <FlexWidget style={{ ...ROW, marginBottom: 7 }}>
      <FlexWidget style={{ flex: 1 }}>
        <TextWidget
          text={title}
          maxLines={1}
          truncate="END"
          style={{ fontSize: 17, fontWeight: 'bold', color: palette.text }}
        />
      </FlexWidget>
      {countText && <CountBadge palette={palette} text={countText} />}
    </FlexWidget>
  );
}

function CountBadge({ palette, text }: Themed & { text: string }) {
  return (
    <FlexWidget
      style={{
        backgroundColor: withAlpha(palette.accent, 0.13),
        borderRadius: 9,
        paddingHorizontal: 7,
        paddingVertical: 2,
        marginLeft: 6,
      }}
    >
      <TextWidget text={text} style={{ fontSize: 13, fontWeight: 'bold', color: palette.accent }} />
    </FlexWidget>
  );
}

const BAR_HEIGHT = 5;
/** A shorter one would only be a dot. */
const SHORTEST_FILL = 4;

export function ProgressBar({
  palette,
  ratio,
  widgetWidth,
}: Themed & { ratio: number; widgetWidth: number }) {
  const width = Math.max(40, widgetWidth - 2 * CARD.padding);
  const fill = Math.round(width * Math.min(1, Math.max(0, ratio)));
  const bar = { height: BAR_HEIGHT, borderRadius: 3 };
  return (
    <FlexWidget
      style={{
        ...bar,
        width,
        flexDirection: 'row',
        backgroundColor: withAlpha(palette.accent, 0.14),
        marginBottom: 7,
      }}
    >
      {fill > SHORTEST_FILL && (
        <FlexWidget style={{ ...bar, width: fill, backgroundColor: palette.accent }} />
      )}
    </FlexWidget>
  );
}

export function WidgetEmptyState({ palette, emoji, text }: Themed & { emoji: string; text: string }) {
  return (
    <FlexWidget style={{ flex: 1, width: 'match_parent', alignItems: 'center', justifyContent: 'center' }}>
      <Disc palette={palette} emoji={emoji} />
      <TextWidget
        text={text}
        maxLines={2}
        style={{ fontSize: 14, fontWeight: '500', color: palette.secondary, textAlign: 'center' }}
      />
    </FlexWidget>
  );
}

export function OverflowText({ palette, count }: Themed & { count: number }) {
  return (
    <TextWidget
      text={`+${count}`}
      style={{ fontSize: 11, fontWeight: '600', color: palette.secondary, marginTop: 2 }}
    />
  );
}

function Disc({ palette, emoji }: Themed & { emoji: string }) {
  return (
    <FlexWidget
      style={{ ...round(38), ...CENTERED, backgroundColor: withAlpha(palette.accent, 0.12), marginBottom: 6 }}
    >
      <TextWidget text={emoji} allowFontScaling={false} style={{ fontSize: 17 }} />
    </FlexWidget>
  );
}

export function DoneMark({ size, color }: { size: number; color: HexColor }) {
  return (
    <FlexWidget style={{ ...round(size), ...CENTERED, backgroundColor: color }}>
      <TextWidget
        text="✓"
        allowFontScaling={false}
        style={{ fontSize: 10, fontWeight: 'bold', color: '#FFFFFF' }}
      />
    </FlexWidget>
  );
}

export const OpenMark = ({ color }: { color: ColorProp }) => (
  <FlexWidget style={{ ...round(16), borderWidth: 2, borderColor: color }} />
);

export function RowTitle({ palette, text, done }: Themed & { text: string; done: boolean }) {
  return (
    <TextWidget
      text={text}
      maxLines={1}
      truncate="END"
      style={{ fontSize: 16, fontWeight: '500', color: done ? palette.secondary : palette.text }}
    />
  );
}

export const ROW = { width: 'match_parent', flexDirection: 'row', alignItems: 'center' } as const;
/** The part of a row that takes what the other leaves. */
export const WIDE_PART = { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' } as const;
export const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;
const round = (size: number) => ({ width: size, height: size, borderRadius: Math.ceil(size / 2) });
