namespace Game.Battle;

/// <summary>The number of a book that a skill uses.</summary>
public sealed class BookValue(Func<BookData, double> read)
{
    // These depend on the book's level.
    public static readonly BookValue Rate = new(static book => book.finalRate);
    public static readonly BookValue Count = new(static book => book.finalCount);
    public static readonly BookValue Time = new(static book => book.finalTime);
    public static readonly BookValue Mul = new(static book => book.finalMul);

    // These don't depend on the level.
    public static readonly BookValue ARate = new(static book => book.config.aRate);
    public static readonly BookValue ARate1 = new(static book => book.config.aRate1);
    public static readonly BookValue ACount = new(static book => book.config.aCount);

    // Random at each reading, from a fixed least value to "count".
    public static readonly BookValue FromACount = new(static book => Draw(book.config.aCount, book.finalCount));
    public static readonly BookValue FromACount1 = new(static book => Draw(book.config.aCount1, book.finalCount));

    public double Of(BookData book) => read(book);

    private static int Draw(int least, int most) => least + IntConvert.toCCRandomIndex(most - least + 1);
}

/// <summary>Skeletons for the hero's feet: "skill1" loops while an effect is on, "skill2" flashes when a skill starts.</summary>
public static class BookAura
{
    public const string Might = "eft_skill_24";
    public const string Keen = "eft_skill_49";
    public const string Nimble = "eft_skill_50";
    public const string Art = "eft_skill_66";

    public static readonly string[] All = [Might, Keen, Nimble, Art];
}
