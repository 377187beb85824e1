export interface ConfettiParticle {
  x0: number;
  /** In points per second. */
  vx: number;
  vy: number;
  /** In degrees per second. */
  spin: number;
  width: number;
  height: number;
  color: string;
  round: boolean;
}

const PIECES = 52;
const COLORS = ['#FF6B6B', '#FFC93C', '#5CC98A', '#4D96FF', '#B57BFF', '#FF9F45', '#FF7EB6'];

/** The pieces of one burst, each thrown upwards in its own way. */
export const createParticles = (): ConfettiParticle[] =>
  Array.from({ length: PIECES }, (_, place) => {
    const angle = (between(-160, -20) * Math.PI) / 180;
    const speed = between(650, 1150);
    return {
      x0: between(-30, 30),
      vx: Math.cos(angle) * speed * 0.75,
      vy: Math.sin(angle) * speed,
      spin: between(-900, 900),
      width: between(6, 9),
      height: between(9, 14),
      color: COLORS[place % COLORS.length] as string,
      round: place % 5 === 0,
    };
  });

const between = (least: number, most: number) => least + Math.random() * (most - least);
