/** How long a text may be that one screen hands to the next in its address, which everybody sees here. */
export const LONGEST_PARAMETER = 2000;
