export const BUT = /^(?:but|aber|mais|pero|ma|nhưng) /i;
