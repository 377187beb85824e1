/** How far a finger may move in a tap on a picture: two quick drags are no double tap. */
export const TAP_SLACK = 20;
