export { Glyph, type GlyphFamily, type GlyphName, type RoundedGlyph } from './Glyph';
