import { createElement } from 'react';
// @ts-expect-error The types are those of phones.
import { unstable_createElement as createStyled } from 'react-native';
import type { PathProps, RectProps, SvgProps } from 'react-native-svg';

// A browser draws by itself, so the start does without the library. Nothing here is for pressing.

export const Svg = (props: SvgProps) => createStyled('svg', props);
export const Path = (props: PathProps) => createElement('path', props as object);
export const Rect = (props: RectProps) => createElement('rect', props as object);
