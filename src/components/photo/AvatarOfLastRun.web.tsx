/** A browser keeps its page while a picture is chosen. */
export const AvatarOfLastRun = () => null;
