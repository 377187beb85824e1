/** Says which of several buttons or entries is chosen. Phones call it selected; browsers know that only of tabs. */
export const chosenState = (isChosen: boolean) => ({
  accessibilityState: { selected: isChosen },
  'aria-current': isChosen,
});
