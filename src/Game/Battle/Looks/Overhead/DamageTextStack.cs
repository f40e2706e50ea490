using EducationUI;

namespace Game.Battle;

/// <summary>A number or text that rises from a unit and makes room for newer ones.</summary>
public interface IRisingText
{
    Unit unit { get; }

    UnitTextNode? textNode { get; }

    /// <summary>Whether the player is told this only once. Of numbers there are always more.</summary>
    bool IsNews => false;

    /// <summary>Moves the text up. Returns false if the total exceeds the limit; then it is not shown any more.</summary>
    bool Lift(float way, float highest);
}

/// <summary>
/// Keeps the rising numbers of all units apart, and off the hero's health bar: news stay in place before numbers, critical ones before others,
/// large ones before small ones, newer ones before older ones, and the rest is pushed up.
/// </summary>
public sealed class DamageTextStack
{
    /// <summary>
    /// Numbers that are pushed further up than this are hidden. Many hits at once would otherwise make a tower.
    /// </summary>
    private const float HighestLift = 110;

    /// <summary>More than these can't be read at once: the oldest are hidden.</summary>
    private const int Most = 5;

    /// <summary>Texts of less than this scale are small.</summary>
    private const float Small = 0.8f;

    /// <summary>The texts, the oldest first.</summary>
    private readonly List<IRisingText> texts = [];

    private readonly List<Rect> taken = [];

    /// <summary>What no number may cover: the hero's health bar, and the words over heads.</summary>
    public List<UIObject> KeptFree { get; } = [];

    public void Add(IRisingText text) => texts.Add(text);

    public void Remove(IRisingText text) => texts.Remove(text);

    /// <summary>
    /// Called by the owner of each text after it has moved its texts. Only the call for the newest text's owner does the work.
    /// </summary>
    public void ArrangeAfter(Unit owner)
    {
        if (texts.Count == 0 || texts[^1].unit != owner)
            return;

        taken.Clear();
        foreach (var kept in KeptFree)
        {
            if (kept.Visible)
                taken.Add(kept is UnitTextNode word ? word.PrintedArea : new Rect(kept.Left, kept.Top, kept.Width, kept.Height));
        }

        var full = taken.Count + Most;
        for (var rank = 0; rank < 4; rank++)
            Arrange(rank, full);
    }

    private static int RankOf(IRisingText text, UnitTextNode node) => text.IsNews ? 0 : node.IsCritical ? 1 : node.Scale.X < Small ? 3 : 2;

    private void Arrange(int rank, int full)
    {
        for (var i = texts.Count - 1; i >= 0; i--)
        {
            if (texts[i].textNode is not { Visible: true } node || RankOf(texts[i], node) != rank)
                continue;

            var area = node.PrintedArea;
            var free = FreePlaceOver(area);
            var way = taken.Count < full ? area.Y - free.Y : HighestLift + 1;
            if (texts[i].Lift(way, HighestLift))
                taken.Add(free);
        }
    }

    private Rect FreePlaceOver(Rect area)
    {
        for (var i = 0; i < taken.Count; i++)
        {
            var other = taken[i];
            if (!area.Overlaps(other))
                continue;

            area = area with { Y = other.Y - area.Height - 1 };
            i = -1; // start over: at its new place it may overlap one that was checked before
        }

        return area;
    }
}
