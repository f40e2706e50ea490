/*
 * Holds a foe's counters and flags, which reset puts back to the values of a new object. A
 * property added here needs its line in reset, or its old value stays; note that rangeIndex starts
 * at -1.
 */
namespace Game.Battle;

/// <summary>Values that foes keep between their states and attacks.</summary>
public sealed class UnitOtherData
{
    public int blinkCount { get; set; }

    public int rangeIndex { get; set; } = -1;

    public bool statDeath { get; set; }

    public bool initStartPoint { get; set; }

    public float suicideDelay { get; set; }

    public int hurtImpactIndex { get; set; }

    public int hiddenMoveCount { get; set; }

    public void reset()
    {
        blinkCount = 0;
        rangeIndex = -1;
        statDeath = false;
        initStartPoint = false;
        suicideDelay = 0;
        hurtImpactIndex = 0;
        hiddenMoveCount = 0;
    }
}
