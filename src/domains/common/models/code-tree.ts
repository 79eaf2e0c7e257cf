interface Branch {
  readonly childrens?: CodeTreeNode[];
}

/** A choice list of several levels, such as purposes by category. The entries right below it have no parent. */
export class CodeTree {
  #childrens: CodeTreeNode[];

  constructor({ childrens = [] }: Branch = {}) {
    this.#childrens = childrens;
    this.updateChildrens();
  }

  get childrens(): CodeTreeNode[] {
    return this.#childrens;
  }
  /** Keeps the given array, without copying it. */
  set childrens(childrens: CodeTreeNode[]) {
    this.#childrens = childrens;
    this.updateChildrens();
  }

  hasChildrens(): boolean {
    return this.childrens.length > 0;
  }

  addChild(node: CodeTreeNode): void {
    this.childrens.push(node);
  }

  /** Among the direct children only. */
  findChild({ code }: CodeTreeNode): CodeTreeNode | undefined {
    return this.childrens.find((child) => child.code === code);
  }

  removeChild({ code }: CodeTreeNode): void {
    this.childrens = this.childrens.filter((child) => child.code !== code);
  }

  find({ code }: CodeTreeNode): CodeTreeNode | undefined {
    return this.findByCode(code);
  }

  /** Depth-first: the first node with this code, at any level. */
  findByCode(code: string | undefined): CodeTreeNode | undefined {
    for (const child of this.childrens) {
      const found = child.findByCode(code);
      if (found) return found;
    }
    return undefined;
  }

  updateChildrens(): void {
    this.adopt(undefined);
  }

  protected adopt(parent: CodeTreeNode | undefined): void {
    for (const child of this.childrens) child.parent = parent;
  }
}

interface Leaf extends Branch {
  readonly code?: string;
  readonly description?: string;
  readonly originalModel?: unknown;
  readonly parent?: CodeTreeNode;
}

export class CodeTreeNode extends CodeTree {
  code?: string;
  description?: string;
  /** The record that this node was made from. */
  originalModel?: unknown;
  parent?: CodeTreeNode;

  constructor({ childrens, ...own }: Leaf = {}) {
    super({ childrens });
    Object.assign(this, own);
  }

  override findByCode(code: string | undefined): CodeTreeNode | undefined {
    return this.code === code ? this : super.findByCode(code);
  }

  override updateChildrens(): void {
    this.adopt(this);
  }
}
