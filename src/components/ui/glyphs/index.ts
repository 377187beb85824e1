export { Glyph, type GlyphFamily, type GlyphName, loadGlyphs, type RoundedGlyph } from './Glyph';
