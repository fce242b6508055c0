export interface PickerTexts {
  /** Text shown while the photos load. */
  loading: string;
  choose: string;
  cancel: string;
}

/** The picked JPEG as bare Base64, or why there is none. */
export type PickedPhoto = { picture: string } | { missing: 'cancelled' | 'forbidden' };

export interface Photos {
  /** Lets the user choose a photo and cut a square out of it, which comes back 300 pixels wide. */
  pickSquare(texts: PickerTexts): Promise<PickedPhoto>;
  /** Saves a picture or film by its address on the web or in our files; refused when it can't. */
  save(address: string): Promise<void>;
}

export const squareSize = 300;
