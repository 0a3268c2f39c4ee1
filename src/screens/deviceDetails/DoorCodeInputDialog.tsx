/** A placeholder for the prompt of locks that need a door code to unlock. The root component mounts it once. */
export const DoorCodeInputDialog = () => null;
