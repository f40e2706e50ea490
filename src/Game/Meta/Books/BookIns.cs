namespace Game.Meta;

/// <summary>A book that the hero has with him.</summary>
// TODO: books
public partial class BookIns : IHeroGain
{
    public BookConfig config { get; set; } = null!;

    public void startWithUnit(Hero hero, BookData data, bool isTrial) => config = data.config;

    public void stop() { }
}
