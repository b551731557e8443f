export interface Fields {
  getTestString: {  };
}
