namespace Game.Meta;

// TODO: books
public partial class BookData : UnitSimpleData<BookConfig>;
