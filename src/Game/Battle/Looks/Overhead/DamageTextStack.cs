using EducationUI;

namespace Game.Battle;

/// <summary>A number or text that rises from a unit and makes room for newer ones.</summary>
public interface IRisingText
{
    Unit unit { get; }

    UnitTextNode? textNode { get; }

    /// <summary>Moves the text up. Returns false if the total exceeds the limit; then it is not shown any more.</summary>
    bool Lift(float way, float highest);
}

/// <summary>Keeps the rising numbers of all units apart: the newest one stays in place, and pushes older ones up.</summary>
public sealed class DamageTextStack
{
    /// <summary>
    /// Numbers that are pushed further up than this are hidden. Many hits at once would otherwise make a tower.
    /// </summary>
    private const float HighestLift = 150;

    /// <summary>The texts, the oldest first.</summary>
    private readonly List<IRisingText> texts = [];

    private readonly List<Rect> taken = [];

    public void Add(IRisingText text) => texts.Add(text);

    public void Remove(IRisingText text) => texts.Remove(text);

    /// <summary>
    /// Called by the owner of each text after it has moved its texts. Only the call for the newest text's owner does the work.
    /// </summary>
    public void ArrangeAfter(Unit owner)
    {
        if (texts.Count < 2 || texts[^1].unit != owner)
            return;

        taken.Clear();
        for (var i = texts.Count - 1; i >= 0; i--)
        {
            if (texts[i].textNode is not { Visible: true } node)
                continue;

            var area = node.PrintedArea;
            var free = FreePlaceOver(area);
            if (texts[i].Lift(area.Y - free.Y, HighestLift))
                taken.Add(free);
        }
    }

    private Rect FreePlaceOver(Rect area)
    {
        for (var i = 0; i < taken.Count; i++)
        {
            var other = taken[i];
            if (area.X >= other.Right || area.Right <= other.X || area.Y >= other.FarY || area.FarY <= other.Y)
                continue;

            area = area with { Y = other.Y - area.Height - 1 };
            i = -1; // there it may meet one that it had passed
        }

        return area;
    }
}
