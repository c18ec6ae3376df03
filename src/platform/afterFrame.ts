/** Runs the task as soon as the next frame has been drawn. */
export const afterFrame = (task: () => void) =>
  void requestAnimationFrame(() => void setTimeout(task));
