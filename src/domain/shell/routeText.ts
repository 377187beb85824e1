/** A user's text as a parameter of a route: the router decodes those once too often, which would change links in it. */
export const routeText = (text: string): string => text.replaceAll('%', '%25');
