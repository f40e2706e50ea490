namespace Game.Battle;

/// <summary>How rare a book is in a run.</summary>
public static class BookQuality
{
    public const int Cheap = 1;
    public const int Yellow = 2;
    public const int Black = 3;

    /// <summary>The best quality among these books, and at least <see cref="Cheap"/>.</summary>
    public static int BestOf(IEnumerable<TechConfig> books) => books.Select(static book => book.quality).Append(Cheap).Max();
}
