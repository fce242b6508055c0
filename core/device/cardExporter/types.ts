export interface VideoRequest {
  /** Paths without a scheme. */
  imagePath: string;
  audioPath: string;
  /** Both in seconds. */
  duration: number;
  startTime: number;
}

/** Makes short films of a picture and music, and hands files to the system's share sheet. */
export interface CardExporter {
  canExport(): Promise<boolean>;
  canShare(): Promise<boolean>;
  /** Answers with the path of the film. */
  exportVideo(request: VideoRequest): Promise<unknown>;
  shareFile(path: string, type: string): Promise<unknown>;
}
