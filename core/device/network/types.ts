/** What connects the device: "wifi", "cellular", "none", "unknown" or a rarer kind. */
export interface NetworkService {
  type(): Promise<string>;
  listen(listener: (type: string) => void): () => void;
}
