namespace Game.Battle;

/// <summary>One chance to dodge.</summary>
public sealed class DodgeData
{
    /// <summary>The last draw hit.</summary>
    public bool triggered { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float probability { get; private set; }

    /// <summary>One of <see cref="BaseEffectType"/>.</summary>
    public string type { get; private set; } = "";

    /// <summary>The book that gives it, if it is one.</summary>
    public BookIns? bookIns { get; private set; }

    public void reloadWithUnit(float probability) => Load(BaseEffectType.Unit, null, probability);

    public void reloadWithBook(BookIns bookIns, float probability) => Load(BaseEffectType.Book, bookIns, probability);

    public void triggerDodge() => triggered = FloatConvert.toCCRandom01(1) <= probability;

    private void Load(string type, BookIns? bookIns, float probability)
    {
        this.type = type;
        this.bookIns = bookIns;
        this.probability = probability;
        triggered = false;
    }
}
