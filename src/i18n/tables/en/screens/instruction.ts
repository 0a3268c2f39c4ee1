export const instruction = {
  subtitle: 'Instructions',
};
