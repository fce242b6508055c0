/** The language models that can answer. The first one does until another is chosen. */
export const YINYIN_MODELS = [
  { id: 'deepseek_v3', label: 'DeepSeek-V3' },
  { id: 'deepseek_r1', label: 'DeepSeek-R1' },
  { id: 'spark', label: 'Spark X' },
] as const;

/** The chosen model, or the first one if no model has this id any more. */
export const chosenModel = (id: unknown) =>
  YINYIN_MODELS.find((model) => model.id === id) ?? YINYIN_MODELS[0];
