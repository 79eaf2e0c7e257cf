export const FileDocumentType = { PDF: 'PDF', IMAGE: 'IMAGE', OTHER: 'OTHER' } as const;
export type FileDocumentType = keyof typeof FileDocumentType;

/** A file that the customer picked or the app read. */
export class FileDocument {
  fileName?: string;
  file?: File;

  constructor(
    /** A data address. */
    readonly fileContent: string,
    private readonly givenSize: number | null = null,
  ) {}

  get size(): number | null {
    return this.file?.size || this.givenSize;
  }

  get mimeType(): string {
    // Some file choosers put a record in the type's place.
    const type: unknown = this.file?.type;
    if (type) return type instanceof Object && 'type' in type ? String(type.type) : String(type);
    return (this.fileContent ?? '').split('base64,').slice(0, -1).join('base64,');
  }

  get type(): FileDocumentType {
    const mimeType = this.mimeType.toUpperCase();
    return Object.values(FileDocumentType).find((type) => mimeType.includes(type)) ?? FileDocumentType.OTHER;
  }
}
