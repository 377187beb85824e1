import type { DoodleName } from '@/domain/vocabulary';

/** The accent fills give way to paper in the mono style; cream, white and ink stay. */
export type DoodleFill = 'blue' | 'amber' | 'sage' | 'terracotta' | 'leaf' | 'cream' | 'white' | 'ink';

interface DoodleShape {
  /** Path data in a box of 48 by 48. */
  d: string;
  fill?: DoodleFill;
  /** Width of the line, 2.4 unless given; 0 leaves it out. A dot is a line of no length. */
  width?: number;
  /**
   * Ink unless given. On dark screens ink is light and would fade on a fill: a "mark" on an accent fill and a "print"
   * on white or cream stay dark there.
   */
  stroke?: 'mark' | 'print' | 'terracotta';
  opacity?: number;
}

/** An icon's shapes, the later ones over the earlier. */
export type DoodleDrawing = readonly DoodleShape[];

export type DoodleSet = Partial<Record<DoodleName, DoodleDrawing>>;
