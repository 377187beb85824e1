/** The accent fills follow the icon's style; cream and white always stay. */
export type DoodlePaint = 'blue' | 'amber' | 'sage' | 'terracotta' | 'leaf' | 'cream' | 'white' | 'ink';

export interface DoodleShape {
  /** Path data in a box of 48 by 48. */
  d: string;
  fill?: DoodlePaint;
  /** Width of the line, 2.4 unless given; 0 leaves it out. A dot is a line of no length. */
  width?: number;
  stroke?: DoodlePaint;
  opacity?: number;
}

/** An icon's shapes, the later ones over the earlier. */
export type DoodleDrawing = readonly DoodleShape[];
