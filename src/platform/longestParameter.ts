/** How long a text may be that one screen hands to the next in its address; a phone has no limit. */
export const LONGEST_PARAMETER = Number.POSITIVE_INFINITY;
