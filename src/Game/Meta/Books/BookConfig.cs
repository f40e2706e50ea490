using Game.Core;

namespace Game.Meta.Books;

// TODO: books
public partial class BookConfig : NSConfigObject;
