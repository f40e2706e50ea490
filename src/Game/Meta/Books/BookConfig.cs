namespace Game.Meta;

// TODO: books
public partial class BookConfig : NSConfigObject;
