namespace Game.Battle;

/// <summary>One chance to dodge.</summary>
public sealed class DodgeData
{
    /// <summary>Whether the last draw succeeded.</summary>
    public bool triggered { get; private set; }

    /// <summary>The chance, from 0 to 1.</summary>
    public float probability { get; private set; }

    /// <summary>One of <see cref="BaseEffectType"/>.</summary>
    public string type { get; private set; } = "";

    /// <summary>The book that gives the chance, if it is one.</summary>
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
