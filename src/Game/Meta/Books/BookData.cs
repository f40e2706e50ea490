using Game.Data;

namespace Game.Meta.Books;

// TODO: books
public partial class BookData : UnitSimpleData<BookConfig>;
