import { registry } from './model';

const lineOf = (model: string, field: string) => {
  const fields = registry.get(model);
  // Without its table a record would travel readable.
  if (!fields) throw new Error(`No record named "${model}" is loaded.`);
  return Object.hasOwn(fields, field) ? fields[field] : undefined;
};

/** Whether this field's text travels encrypted. */
export const travelsEncrypted = (model: string, field: string) => lineOf(model, field)?.encrypted === true;

/** The name of the record that this field holds, alone, in a list or in a map. */
export function nestedModel(model: string, field: string): string | undefined {
  const type = lineOf(model, field)?.type;
  return type === 'itself' ? model : typeof type === 'function' ? type().modelName : undefined;
}

/** Both tables written out, for all records that are loaded. */
export function encryptionTables() {
  const paths = [...registry].flatMap(([model, fields]) => Object.keys(fields).map((field) => [model, field] as const));
  return {
    MODELS_TO_ENCRYPT_DECRYPT: paths.filter((path) => travelsEncrypted(...path)).map((path) => path.join('.')),
    MODELS_RELATIONS: Object.fromEntries(
      paths.flatMap((path) => {
        const nested = nestedModel(...path);
        return nested ? [[path.join('.'), nested]] : [];
      }),
    ),
  };
}
